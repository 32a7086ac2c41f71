/** For `Animated`: the phone runs transforms and opacity off the script thread. */
export const useNativeDriver: boolean = true;
