/** The sources in words, in the order in which the customer chose them. */
export const getSourceOfWealthValue = (
  values: readonly string[] | undefined,
  options: readonly { value: string; label: string }[],
) =>
  (values ?? []).map((source) => options.find(({ value }) => value === source)?.label).join(', ');
