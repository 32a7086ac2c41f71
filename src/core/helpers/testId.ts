/** The test identifier of a component's part; none when the component has none. */
export const partId = (testID: string | undefined, suffix: string) => (testID ? `${testID}-${suffix}` : undefined);
