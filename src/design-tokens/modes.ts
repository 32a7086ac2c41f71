/** One value for the light mode and one for the dark. */
export type ByMode<Value = string> = {light: Value; dark: Value};

export const ofMode = <Value>({light, dark}: ByMode<Value>, isDarkMode?: boolean) => (isDarkMode ? dark : light);
