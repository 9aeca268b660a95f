import type { ComponentProps, ReactElement } from 'react';

import { Row } from '@/trade/security/overview/Row';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';

type Color = ComponentProps<typeof Row>['valueColor'];

interface OverviewRow {
  label: string;
  labelColor?: Color;
  value?: string;
  /** In place of `value`. */
  ValueComponent?: ReactElement;
  valueColor?: Color;
  hideRow?: boolean;
}

interface ContractOverviewSectionProps {
  rows: readonly OverviewRow[];
  renderDivider?: boolean;
}

export function ContractOverviewSection({
  rows,
  renderDivider = true,
}: ContractOverviewSectionProps) {
  return (
    <>
      {rows
        .filter(({ hideRow }) => !hideRow)
        .map(({ label, labelColor, value, ValueComponent, valueColor }) => (
          <Row
            key={label}
            field={label}
            fieldColor={labelColor}
            value={ValueComponent ?? value}
            valueColor={valueColor}
          />
        ))}
      {renderDivider && <ZUIDivider />}
    </>
  );
}
