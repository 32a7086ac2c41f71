// Brand, state and accent
export const hexPearl = '#FFF';
export const hexRaven = '#000';
/**
 * `gradientPrimary1` has the same value but is a separate constant, so a change here does not
 * reach it. `hexSunshineNew` is a slightly different yellow, and the charts use that one.
 */
export const hexSunshine = '#FFCB05';
export const hexSunshineNew = '#FECB01';
/**
 * The same yellow as `hexSunshine` in decimals, since CB is 203 and 05 is 5, at 20 percent
 * opacity; the dark variant has 14.
 */
export const hexSunshineShadowLight = 'rgba(255, 203, 5, 0.20)';
export const hexSunshineShadowDark = 'rgba(255, 203, 5, 0.14)';
export const gradientPrimary1 = '#FFCB05';
export const gradientPrimary2 = '#FFDC55';
export const hexCrimson = '#db0316';
export const hexCrimsonDark = '#FD4B5B';
/**
 * Equal to `hexCrimson` as a colour but not as text, because the letter case differs; comparing
 * the two strings gives false.
 */
export const crimsonColor = '#DB0316';
/**
 * The last two of the eight digits are the opacity, and `ff` is fully opaque.
 */
export const errorColor = '#fa6262ff';
/**
 * The same colour as `hexSemanticGreenLight`: 48, A1 and 05 are 72, 161 and 5. `hexGreenDark`
 * matches `hexSemanticGreenDark` in the same way.
 */
export const hexGreen = 'rgba(72,161,5,1)';
export const hexGreenDark = 'rgba(91, 199, 8, 1)';
export const hexSemanticGreen = '#398004';
export const hexSemanticGreenLight = '#48A105';
export const hexSemanticGreenDark = '#5BC708';
/**
 * The fifth chart colour in dark mode; in light mode `chartPalette` takes `hexCharcoalBlue` there.
 */
export const hexBlue = '#004669';
export const hexBlueDark = '#4085A8';
export const hexCharcoalBlue = '#082838';
export const hexSteelBlue = '#B0B8B8';

// Charts
export const hexTeal = '#6FCAB6';
export const hexTart = '#DF544B';
/**
 * Also the second colour of a chart with exactly two items.
 */
export const hexMidnightGreen = '#197278';
export const hexAutumnOrange = '#E09858';
export const hexLilacPurple = '#A8A0C8';
export const hexPlum = '#884088';
export const hexStealBlue = '#106888';
export const hexSalmonPink = '#FFAFA3';
export const hexStateGray = '#728F95';
export const hexVoilet = '#400840';
export const hexOlive = '#91B494';
export const hexBlush = '#D07890';
export const hexRoseTaupe = '#885053';
export const hexBerryRed = '#880921';
/**
 * By value a light blue: 145, 182, 208. The order of the charts comes from `chartPalette`, which
 * puts this before `hexBerryRed`, so moving lines here changes nothing.
 */
export const hexSigmaOrange = '#91B6D0';
export const hexPurpleGray = '#676377';
/**
 * The twentieth and last fixed chart colour. With 23 items, `chartColors` adds three random ones
 * after it.
 */
export const hexButter = '#FCE068';
export const chartColorLight = '#d4d3d3';
export const chartColorDark = '#2d2d2d';
export const colorGraphLightGrey = '#D5D8DB';
export const colorGraphDarkGrey = '#202930';
export const sunbshineLightGraphColorBg = '#F6D864';

// Text, surfaces, borders and inputs
export const colorLightText = '#ebeef0';
export const colorDarkText = 'rgba(0, 0, 0, 1)';
export const colorLightBg = 'rgba(255, 255, 255, 1)';
export const colorDarkBG = '#313838';
export const colorLightBorder = '#272723';
export const colorDarkBorder = 'rgba(0, 0, 0, 0.64)';
export const colorBodyLight = '#000';
export const colorBodyDark = '#1D2326';
export const gradientBodyLight = '#DCD6D9';
export const gradientBodyLightDarker = '#d9dce1';
export const gradientBodyDark = '#1d2326';
export const gradientBodyDarker = 'rgba(0, 0, 0, 0.48)';
export const listViewItemLightBg = '#edeeee';
export const rechargeCardLight = '#f5f5f8';
export const lightModeDisabledColorBg = '#DBDCDC';
export const lightModeDisabledColorText = '#9FA1A2';
export const darkModeDisabledColorBg = '#666A6C';
export const darkModeDisabledColorBgText = '#4E5356';
export const lightPlaceholderColor = '#B4B6B9';
export const darkPlaceholderColor = '#666a6c';
export const zolvaBaseColourCharcoal = '#333539';

// Effects
export const blurLightBgColor = 'rgba( 255, 255, 255, 0.6 )';
/**
 * The dark body colour `#1D2326` in decimals, at 30 percent opacity.
 */
export const blurDarkBgColor = 'rgba(29,35,38, 0.3)';
export const lightModeDropShadow01 = '#B5B8BA';
export const lightModeInnerShadow01 = 'rgba(0, 0, 0, 0.12)';
export const darkModeDropShadow01 = 'rgba(255, 255, 255, 0.12)';

// Base, pressed and neutral surfaces
export const zolvaBaseOptionsLightModeBase = '#D4D9DB';
/**
 * The dark screen frame in `getAppGradientBg` runs from `#020202` to this value, and the `base`
 * raised surface rests on it. Both places write the value out, so a change here has to be repeated
 * there.
 */
export const zolvaBaseOptionsDarkModeBase = '#1F2427';
export const zolvaBaseOptionsLightModeBase1 = '#FDFDFD';
export const zolvaBaseOptionsDarkModeBase1 = '#020202';
export const zolvaBaseOptionsLightModePressed = '#CDD0D3';
/**
 * Written out again as the dark `hit` colour of `base` in `raisedSurfaces`.
 */
export const zolvaBaseOptionsDarkModePressed = '#1A2125';
export const zolvaBaseOptionsLightModeNeutralPearl64 = '#F0F1F2';
export const zolvaBaseOptionsDarkModeNeutralPearl64 = '#ABADAF';
export const zolvaBaseOptionsLightModeNeutralRaven16 = '#B4B6B9';
export const zolvaBaseOptionsDarkModeNeutralPearl16 = '#3B4045';
export const zolvaBaseOptionsLightModeNeutralRaven24 = '#A3A5A7';
export const zolvaBaseOptionsDarkModeNeutralPearl24 = '#4D5256';
export const zolvaBaseOptionsLightModeNeutralRaven32 = '#919395';
export const zolvaBaseOptionsDarkModeNeutralPearl32 = '#606568';
export const zolvaBaseOptionsLightModeNeutralRaven64 = '#4D4E4F';
export const zolvaBaseOptionsDarkModeNeutralRaven16 = '#12171C';

// Translucent black and white
export const zolvaBaseOptionsColourRaven08 = 'rgba(0, 0, 0, 0.08)';
export const zolvaBaseOptionsColourRaven8 = 'rgba(0, 0, 0, 0.08)';
/**
 * Three names carry this one value, and none refers to another; to change the shade, change all
 * three.
 */
export const zolvaBaseColourRaven8 = 'rgba(0, 0, 0, 0.08)';
export const zolvaBaseOptionsColourRaven4 = 'rgba(0, 0, 0, 0.04)';
export const zolvaBaseColourRaven4 = 'rgba(0, 0, 0, 0.04)';
export const zolvaBaseOptionsColourPearl8 = 'rgba(255, 255, 255, 0.08)';
export const zolvaBaseOptionsColourPearl4 = 'rgba(255, 255, 255, 0.04)';
