/*
 * Fits the shared ObjectiveForm with this design's fields, header and inputs. The form owns the
 * goal, the values and the submit, and calls back here with the goal to draw the header and with
 * each field to draw its input. A field's tooltip content is taken off and becomes a ready-made
 * modal body.
 */
import { FastField } from '@/forms-charts/form/FastField';
import { useTranslations } from '@/localisation/context';
import { TooltipModalBody } from '@/onboarding/declarations/regulatory/RegulatoryInfoTooltipModalBody';
import type { StepProps } from '@/onboarding/flow/step';
import type { ObjectiveParams } from '@/shared/onboarding/objectiveDefinition';

import { FIELDS, INVESTMENT_OPTIONS } from './config';
import { ObjectiveForm } from './ObjectiveForm';
import { OptionCard } from './OptionCard';

/** The questions about the chosen objective. */
export function InvestmentObjectiveFormContainer(step: StepProps<ObjectiveParams>) {
  const options = INVESTMENT_OPTIONS(useTranslations().investment_objective_screen);
  return (
    <ObjectiveForm
      {...step}
      fields={FIELDS}
      renderHeader={(goal) => {
        // Without a match this is undefined and the header stays empty.
        const option = options.find(({ type }) => type === goal);
        return option && <OptionCard disabled type={goal} option={option} />;
      }}
      renderField={({ tooltipContent, ...field }) => (
        <FastField
          {...field}
          {...(tooltipContent && {
            showTooltip: true,
            tooltipModalBody: <TooltipModalBody tooltipContent={tooltipContent} />,
          })}
        />
      )}
    />
  );
}
