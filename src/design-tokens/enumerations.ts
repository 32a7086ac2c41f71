// Each enumeration is a constant and a union type of the same name, so `Size.small` and `'small'` both compile.
// Some of these texts stand in records kept on the device: their spelling must not change.

/** Whether a value from outside is one of an enumeration's members. */
export const isOneOf = <Member>(members: readonly Member[], value: unknown): value is Member =>
  members.includes(value as Member);

/**
 * Turns a constant into the union of its texts: for `ThemesMode` that is `'light' | 'dark'`. It
 * depends on `as const` at the constant; without it the fields widen to `string` and the union
 * would accept any text.
 */
type ValueOf<Enumeration> = Enumeration[keyof Enumeration];

/**
 * `as const` makes the fields read-only for the type checker, but does not freeze the object at
 * run time.
 */
export const ViewState = {
  root: 'root',
  loginRegister: 'loginRegister',
  login: 'login',
  error: 'error',
  loading: 'loading',
  campaign: 'campaign',
  rating: 'rating',
} as const;
/**
 * Types and values have separate namespaces, so the two declarations do not clash; `typeof
 * ViewState` means the constant above.
 */
export type ViewState = ValueOf<typeof ViewState>;
/**
 * The list that `isOneOf` takes for its first argument, in the order of declaration. It is built
 * once and shared by its importers, so sort or reverse a copy.
 */
export const ViewStateArray = Object.values(ViewState);

export const ViewDimensions = {sm: 'sm', md: 'md', lg: 'lg'} as const;
export type ViewDimensions = ValueOf<typeof ViewDimensions>;
export const ViewDimensionsArray = Object.values(ViewDimensions);

export const EnteringAnimationDirection = {top: 'top', bottom: 'bottom', left: 'left', right: 'right'} as const;
export type EnteringAnimationDirection = ValueOf<typeof EnteringAnimationDirection>;
export const EnteringAnimationDirectionArray = Object.values(EnteringAnimationDirection);

/**
 * Names of themes, not paints: a text such as `light-dark` has to be resolved to a colour before
 * it can be drawn. Several keys differ from their texts, so compare with the member:
 * `Color.lightDark` is `'light-dark'`, and `'lightDark'` is no member. The gradient names keep
 * their capitals in both places.
 */
export const Color = {
  primary: 'primary',
  secondary: 'secondary',
  light: 'light',
  lightDark: 'light-dark',
  darkLight: 'dark-light',
  lightDarkMedium: 'light-dark-medium',
  tertiary: 'tertiary',
  tertiaryLight: 'tertiary-light',
  tertiaryDark: 'tertiary-dark',
  tertiaryLightDark: 'tertiary-light-dark',
  error: 'error',
  opaque: 'opaque',
  blue: 'blue',
  gradientStyleBody: 'gradientStyleBody',
  gradientStylePrimaryCard: 'gradientStylePrimaryCard',
  gradientStyleSecondaryCard: 'gradientStyleSecondaryCard',
  gradientStyleDisabled: 'gradientStyleDisabled',
} as const;
export type Color = ValueOf<typeof Color>;
/**
 * Checks the texts, not the keys: `isOneOf(colorArray, 'light-dark')` holds, `isOneOf(colorArray,
 * 'lightDark')` does not.
 */
export const colorArray = Object.values(Color);

export const RibbonVariant = {
  yellow: 'yellow',
  black: 'black',
  noBackgroundBlack: 'noBackgroundBlack',
  noBackgroundWhite: 'noBackgroundWhite',
  blue: 'blue',
  orange: 'orange',
} as const;
export type RibbonVariant = ValueOf<typeof RibbonVariant>;
export const ribbonVariantArray = Object.values(RibbonVariant);

/**
 * Covers both axes in one type, so the checker lets `'top'` through even where a component handles
 * left and right alone. These texts are not flexbox values; `AlignFlex` and `JustifyContentFlex`
 * have those.
 */
export const Align = {left: 'left', center: 'center', right: 'right', top: 'top', bottom: 'bottom'} as const;
export type Align = ValueOf<typeof Align>;
export const alignmentArray = Object.values(Align);

export const PickerType = {style1: 'style1', style2: 'style2', customContent: 'customContent'} as const;
export type PickerType = ValueOf<typeof PickerType>;
export const pickerTypeArray = Object.values(PickerType);

/**
 * Has no ready list beside it: a text from outside has to be checked against
 * `Object.values(NeumorpicTheme)`.
 */
export const NeumorpicTheme = {
  default: 'default',
  cardStyle: 'cardStyle',
  btnStyle: 'btnStyle',
  btnGradientStyle: 'btnGradientStyle',
} as const;
export type NeumorpicTheme = ValueOf<typeof NeumorpicTheme>;

export const Variant = {dark: 'dark', light: 'light'} as const;
export type Variant = ValueOf<typeof Variant>;
export const variantArray = Object.values(Variant);

export const CoachMarkTypes = {
  handGestureHorizonal: 'handGestureHorizonal',
  handGestureVertical: 'handGestureVertical',
  pulse: 'pulse',
} as const;
export type CoachMarkTypes = ValueOf<typeof CoachMarkTypes>;
export const coachMarkTypesArray = Object.values(CoachMarkTypes);

export const ListViewItemStyle = {default: 'default', radio: 'radio', card: 'card'} as const;
export type ListViewItemStyle = ValueOf<typeof ListViewItemStyle>;
export const listViewItemStyleArray = Object.values(ListViewItemStyle);

/**
 * Narrower than what React Native accepts: `row-reverse` and `column-reverse` are refused by the
 * type.
 */
export const FlexDirection = {column: 'column', row: 'row'} as const;
export type FlexDirection = ValueOf<typeof FlexDirection>;
export const flexDirectionArray = Object.values(FlexDirection);

/**
 * The texts are React Native's own values for `alignItems` and can go into a style as they are.
 * They act across the main axis: `left` means the left edge in a column, but the top edge in a
 * row.
 */
export const AlignFlex = {
  left: 'flex-start',
  center: 'center',
  right: 'flex-end',
  baseline: 'baseline',
  stretch: 'stretch',
  flexStart: 'flex-start',
} as const;
export type AlignFlex = ValueOf<typeof AlignFlex>;
/**
 * Holds `'flex-start'` twice, first and last, because `left` and `flexStart` share it. Six entries
 * therefore stand for five different texts, which matters to anyone who uses the text as a list
 * key.
 */
export const alignmentFlextArray = Object.values(AlignFlex);

/**
 * These act along the main axis, the other direction from `AlignFlex`. The end is called `bottom`
 * here, which fits a column; in a row the same `'flex-end'` is the right edge.
 */
export const JustifyContentFlex = {
  left: 'flex-start',
  center: 'center',
  bottom: 'flex-end',
  spaceBetween: 'space-between',
  spaceAround: 'space-around',
  spaceEvenly: 'space-evenly',
} as const;
export type JustifyContentFlex = ValueOf<typeof JustifyContentFlex>;
export const JustifyContentFlextArray = Object.values(JustifyContentFlex);

export const ButtonType = {
  normal: 'normal',
  circle: 'circle',
  icon: 'icon',
  showMore: 'showMore',
  hyperLink: 'hyperLink',
} as const;
export type ButtonType = ValueOf<typeof ButtonType>;
export const buttonTypesArray = Object.values(ButtonType);

export const ButtonRole = {button: 'button', submit: 'submit'} as const;
export type ButtonRole = ValueOf<typeof ButtonRole>;
export const ButtonRoleArray = Object.values(ButtonRole);

export const BlurType = {theme: 'theme', light: 'light', dark: 'dark'} as const;
export type BlurType = ValueOf<typeof BlurType>;
export const blurTypesArray = Object.values(BlurType);

/**
 * Declared from smallest to largest, an order that `SizesArray` keeps. Compare sizes by their
 * index there, not as texts: alphabetically `'large'` comes before `'small'`.
 */
export const Size = {
  extraSmall: 'extraSmall',
  small: 'small',
  medium: 'medium',
  large: 'large',
  extraLarge: 'extraLarge',
} as const;
export type Size = ValueOf<typeof Size>;
export const SizesArray = Object.values(Size);

/**
 * The two named sizes of React Native's `ActivityIndicator`. Both are also members of `Size`, so
 * one of these can be passed on as a `Size`; the other way round fails, since `'medium'` has no
 * counterpart.
 */
export const ActivityindicatorSize = {small: 'small', large: 'large'} as const;
export type ActivityindicatorSize = ValueOf<typeof ActivityindicatorSize>;
export const activityIndicatorSizeArray = Object.values(ActivityindicatorSize);

export const StoryType = {image: 'image', video: 'video', custom: 'custom'} as const;
export type StoryType = ValueOf<typeof StoryType>;

/**
 * The accent texts have a hyphen where the keys have a capital: `AlertVariant.leftAccent` is
 * `'left-accent'`.
 */
export const AlertVariant = {
  none: 'none',
  solid: 'solid',
  leftAccent: 'left-accent',
  topAccent: 'top-accent',
  outline: 'outline',
} as const;
export type AlertVariant = ValueOf<typeof AlertVariant>;
export const alertVariantArray = Object.values(AlertVariant);

export const AlertColor = {default: 'default', orange: 'orange', yellow: 'yellow', blue: 'blue'} as const;
export type AlertColor = ValueOf<typeof AlertColor>;
export const alertColorArray = Object.values(AlertColor);

export const AlertComposition = {
  left: 'left',
  center: 'center',
  noCard: 'noCard',
  horizontal: 'horizontal',
  default: 'default',
} as const;
export type AlertComposition = ValueOf<typeof AlertComposition>;
export const alertCompositionArray = Object.values(AlertComposition);

/**
 * A subset of `Align`, so its values fit there, while an `Align` has to be narrowed first:
 * `bottom` and `center` do not exist here.
 */
export const IconAlignment = {left: 'left', right: 'right', top: 'top'} as const;
export type IconAlignment = ValueOf<typeof IconAlignment>;
export const iconAlignmentArray = Object.values(IconAlignment);

export const DropdownVariant = {dropDown: 'dropDown', button: 'button', icon: 'icon'} as const;
export type DropdownVariant = ValueOf<typeof DropdownVariant>;
export const dropdownVariantArray = Object.values(DropdownVariant);

export const BottomSheetType = {left: 'left', bottom: 'bottom'} as const;
export type BottomSheetType = ValueOf<typeof BottomSheetType>;
export const bottomSheetTypeArray = Object.values(BottomSheetType);

export const ClientType = {default: 'default', cbu: 'cbu', ebu: 'ebu'} as const;
export type ClientType = ValueOf<typeof ClientType>;
export const ClientTypeArr = Object.values(ClientType);

export const AppletType = {default: 'default', remote: 'remote', dynamic: 'dynamic'} as const;
export type AppletType = ValueOf<typeof AppletType>;
export const AppletTypeArr = Object.values(AppletType);

/**
 * `'remote'` is also a member of `AppletType`, and the checker compares texts alone. It will not
 * notice when one enumeration's `remote` is used for the other's.
 */
export const appletURLType = {local: 'local', remote: 'remote'} as const;
export type appletURLType = ValueOf<typeof appletURLType>;
export const appletURLTypeArr = Object.values(appletURLType);

/**
 * Capitals count: `'Rating'` is a member and `'rating'`, the text of `ViewState.rating`, is not.
 */
export const ContentIcon = {
  success: 'success',
  info: 'info',
  error: 'error',
  question: 'question',
  Union: 'Union',
  Rating: 'Rating',
  VoucherSuccess: 'VoucherSuccess',
} as const;
export type ContentIcon = ValueOf<typeof ContentIcon>;

/**
 * Has the same two texts as `Variant`, so the types are interchangeable to the checker and a
 * mix-up of the two goes unreported.
 */
export const ThemesMode = {light: 'light', dark: 'dark'} as const;
export type ThemesMode = ValueOf<typeof ThemesMode>;
export const themesModeArray = Object.values(ThemesMode);

/** Layout numbers, in density-independent pixels. */
export const ZolvaConst = {
  baseContainerSpacing: 16,
  appBarHeight: 64,
  appBarHeightAndroid: 50,
  appBarHeighWeb: 50,
  inSetTop: 20,
  bodyWidthFixed: 800,
  bodyWidthFixedLg: 900,
  colWidthFixed: 450,
  viewDimensionsMd: 600,
  viewDimensionsLg: 1300,
  stickyFooterButtonHeight: 170,
  animatedViewStartingPosition: 200,
  appletDefaultHeight: 188,
  smallDeviceBreakpoint: 330,
  coachMarksViewedCountLimit: 1,
  smallDeviceBreakpointHeight: 700,
  stickyButtonBottomPos: 701,
};

/**
 * One measure in several forms: `original` with its unit, `number` for arithmetic, and `decimal`,
 * here a hundredth of it, 2 giving 0.02. None is derived from another, so a change has to be made
 * in each.
 */
export const inputLineWidth = {original: '2px', number: 2, decimal: 0.02};
export const inputLineRadius = {original: '1px', number: 1, decimal: 0.01};
export const inputErrorTextTopMargin = {original: '6px', number: 6, decimal: 0.6};
export const masterInputContainerHeight = {original: '66px', number: 66};
/**
 * `number` suits `hexToRGB` with `isFraction`, which writes the digits behind the point: 64
 * becomes 0.64. Without that flag, pass `decimal`, since the alpha is then used as it stands.
 */
export const hitOpacityValue = {number: 64, decimal: 0.64};
export const darkDividerOpacityValue = {number: 32, decimal: 0.32};
export const lightDividerOpacityValue = {number: 8, decimal: 0.8};

/** The faces of the brand typeface, as registered with the platform. */
export const OrvaneSans = {
  regular: 'OrvaneSans-Regular',
  medium: 'OrvaneSans-Medium',
  bold: 'OrvaneSans-Bold',
  extraBold: 'OrvaneSans-ExtraBold',
  light: 'OrvaneSans-Light',
  boldItalic: 'OrvaneSans-BoldItalic',
} as const;
