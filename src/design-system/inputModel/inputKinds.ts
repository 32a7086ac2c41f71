/*
 * Keeps one table that says, for each input type, how its field is set up, how its text is masked
 * and what makes that text valid. The table is not exported: callers go through `inputKindOf`,
 * which falls back to a plain kind when the type is absent or unknown. `validateInput` takes
 * `length`, `signs` and `shape` from the result, so changing a row changes validation too.
 * `isCellType` stands apart from the table and has to agree with the rows that use `cell`.
 */
import * as masks from '@/core/format/masks';
import type {InputType} from '@/core/format/inputTypes';
import {lookUp} from '@/design-tokens/lookUp';
import * as defaults from './inputTypeProps';
import type {InputTypeProps} from './inputTypeProps';

type InputKind = {
  /**
   * One object serves every field of the type, hence read-only: a handler or limit written into it
   * would turn up in other fields.
   */
  props: Readonly<InputTypeProps>;
  /**
   * Blanks that the mask adds need no mention elsewhere, as validation drops them. Any other sign
   * it adds must either be listed in `signs` or be accepted by `shape`, as the slash of
   * `monthYear` is.
   */
  mask?: (text: string, noPrefix?: boolean) => string;
  /** Matches one character that the type keeps. */
  characters?: RegExp;
  /** Lengths without blanks; they hold over the caller's. */
  length?: {min: number; max: number};
  /** What the mask adds besides blanks, and validation therefore ignores. */
  signs?: RegExp;
  /**
   * Tested on the text without blanks and signs. An empty text skips the test unless `failsEmpty`
   * is set, so an empty email passes and an empty ID number does not. The pattern must not carry
   * the `g` flag: `test` would then go on from the previous match and give different answers for
   * the same text.
   */
  shape?: {pattern: RegExp; message: string; failsEmpty?: boolean};
};

/**
 * Spread after the defaults, so it wins over them. Types that end a form use "done", "go" or
 * "search" instead.
 */
const oneOfSeveral: InputTypeProps = {returnKeyType: 'next', numberOfLines: 1};

/**
 * `maxLength` is that of a single cell, not of the whole code. The `length` of `pin`, 4 to 6, is
 * measured on the complete text given to `validateInput`; `otp` has none, so the caller's limits
 * apply.
 */
const cell: InputTypeProps = {
  keyboardType: 'numeric',
  maxLength: 1,
  placeholder: '-',
  returnKeyType: 'next',
  textContentType: 'oneTimeCode',
};

/**
 * The `Record` type makes the compiler ask for a row when an input type is added. An amount shows
 * how a row is used: "R 1 000,50" loses its blanks, then the leading R by `signs`, and "1000,50"
 * fits the pattern. The signs of `cellphoneInt` need the `g` flag, since `replace` would otherwise
 * take out only the first bracket or dash.
 */
const inputKinds: Record<InputType, InputKind> = {
  bankAccountNumber: {
    props: {...defaults.bankAccountNumberInputTypeProps, ...oneOfSeveral},
    mask: masks.bankAccountNumberMask,
    characters: /[0-9]/,
    length: {min: 8, max: 11},
  },
  branchCode: {
    props: {...defaults.branchCodeInputTypeProps, returnKeyType: 'done'},
    mask: masks.branchCodeMask,
    characters: /[0-9]/,
  },
  cardNumber: {
    props: {...defaults.cardNumberInputTypeProps, ...oneOfSeveral, autoComplete: 'cc-number'},
    mask: masks.cardNumberMask,
    characters: /[0-9]/,
    length: {min: 16, max: 16},
  },
  cellphone: {
    props: {...defaults.cellphoneInputTypeProps, ...oneOfSeveral, autoComplete: 'tel'},
    mask: masks.cellphoneMask,
    characters: /[0-9]/,
    length: {min: 10, max: 10},
    shape: {pattern: /^(\+27|0)[678][0-9]{8}$/, message: 'Invalid cellphone number'},
  },
  cellphoneInt: {
    props: {...defaults.cellphoneIntInputTypeProps, ...oneOfSeveral, autoComplete: 'tel'},
    mask: masks.cellphoneIntMask,
    characters: /[0-9+]/,
    signs: /[()-]/g,
    shape: {pattern: /^\+[0-9]{8,15}$/, message: 'Invalid international phone number'},
  },
  companyRegistrationNumber: {
    props: {...defaults.companyRegistrationNumberInputTypeProps, ...oneOfSeveral},
    mask: masks.companyRegistrationNumberMask,
    characters: /[0-9]/,
    length: {min: 8, max: 15},
  },
  currency: {
    props: {...defaults.currencyInputTypeProps, ...oneOfSeveral},
    mask: masks.currencyMask,
    characters: /[0-9.,]/,
    signs: /^R/,
    shape: {pattern: /^(?:[0-9]+[.,]?[0-9]*|[.,][0-9]+)$/, message: 'Invalid amount', failsEmpty: true},
  },
  cvv: {
    props: {...defaults.cvvInputTypeProps, ...oneOfSeveral, autoComplete: 'cc-csc'},
    mask: masks.cvvMask,
    characters: /[0-9]/,
    length: {min: 3, max: 3},
  },
  cvv2: {
    props: {...defaults.cvvInputTypeProps2, returnKeyType: 'done'},
    mask: masks.cvvMask2,
    length: {min: 4, max: 4},
  },
  email: {
    props: {...defaults.emailInputTypeProps, returnKeyType: 'done', autoComplete: 'email'},
    shape: {pattern: /^[A-Z0-9._%+-]+@[A-Z0-9.-]+\.[A-Z]{2,}$/i, message: 'Invalid email address'},
  },
  idNumber: {
    props: {...defaults.idNumberInputTypeProps, ...oneOfSeveral},
    mask: masks.idNumberMask,
    characters: /[0-9]/,
    shape: {
      pattern: /^[0-9]{2}(0[1-9]|1[0-2])(0[1-9]|[12][0-9]|3[01])[0-9]{7}$/,
      message: 'Invalid ID Number',
      failsEmpty: true,
    },
  },
  idNumberOrCellphone: {
    props: {...defaults.idNumberOrCellphoneInputTypeProps, ...oneOfSeveral},
    characters: /[0-9]/,
    length: {min: 10, max: 14},
  },
  imei: {
    props: {...defaults.imeiInputTypeProps, ...oneOfSeveral},
    mask: masks.imeiMask,
    characters: /[0-9]/,
    shape: {pattern: /^[0-9]{15}$/, message: 'Invalid IMEI'},
  },
  monthYear: {
    props: {...defaults.monthYearInputTypeProps, ...oneOfSeveral},
    mask: masks.monthYearMask,
    characters: /[0-9]/,
    shape: {pattern: /^(0[1-9]|1[0-2])\/[0-9]{2}$/, message: 'Invalid month/year'},
  },
  number: {
    props: {...defaults.numberInputTypeProps, returnKeyType: 'done'},
    characters: /[0-9]/,
  },
  otp: {
    props: cell,
    mask: masks.numberMask,
  },
  passport: {
    props: {...defaults.passportInputTypeProps, ...oneOfSeveral},
  },
  password: {
    props: {...defaults.passwordInputTypeProps, ...oneOfSeveral, autoComplete: 'password'},
  },
  percentage: {
    props: {...defaults.percentageInputTypeProps, ...oneOfSeveral},
    mask: masks.percentageMask,
    characters: /[0-9]/,
    signs: /%$/,
    shape: {pattern: /^(?:[0-9]+\.?[0-9]*|\.[0-9]+)$/, message: 'Invalid percentage', failsEmpty: true},
  },
  pin: {
    props: cell,
    mask: masks.numberMask,
    length: {min: 4, max: 6},
  },
  postalCode: {
    props: {...defaults.postalCodeInputTypeProps, ...oneOfSeveral, autoComplete: 'postal-code'},
    characters: /[0-9]/,
    length: {min: 4, max: 6},
  },
  search: {
    props: {...defaults.searchInputTypeProps, returnKeyType: 'search', numberOfLines: 1},
  },
  simNumber: {
    props: {...defaults.simNumberInputTypeProps, returnKeyType: 'done'},
    mask: masks.simNumberMask,
    length: {min: 9, max: 9},
  },
  taxNumber: {
    props: {...defaults.taxNumberInputTypeProps, ...oneOfSeveral},
    mask: masks.taxNumberMask,
    characters: /[0-9]/,
    length: {min: 10, max: 15},
  },
  text: {
    props: {...defaults.textInputTypeProps, returnKeyType: 'done'},
  },
  utilities: {
    props: {...defaults.utilitiesInputTypeProps, returnKeyType: 'go', numberOfLines: 1},
  },
  username: {
    props: {returnKeyType: 'done', autoComplete: 'username'},
  },
  utils: {
    props: {...defaults.utilsInputTypeProps, returnKeyType: 'go', numberOfLines: 1},
  },
  vatNumber: {
    props: {...defaults.vatNumberInputTypeProps, ...oneOfSeveral},
    mask: masks.vatNumberMask,
    characters: /[0-9]/,
    length: {min: 10, max: 14},
  },
  visaNumber: {
    props: {...defaults.visaNumberInputTypeProps, returnKeyType: 'done'},
    mask: masks.visaNumberMask,
    length: {min: 8, max: 8},
  },
  voucherNumber: {
    props: {...defaults.voucherNumberInputTypeProps, returnKeyType: 'done'},
    mask: masks.voucherNumberMask,
    length: {min: 16, max: 16},
  },
};

/**
 * Has no `length` and no `shape`, so only the caller's own limits are checked: "ab cd ef" counts
 * as 6 characters and breaks a `maxLength` of 5.
 */
const untyped: InputKind = {props: {returnKeyType: 'done'}};

/** Server content names types too, so an unknown name gives a plain field. */
export const inputKindOf = (inputType?: InputType): InputKind => lookUp(inputKinds, inputType) ?? untyped;

/** Whether the type is entered as one cell for each digit. */
export const isCellType = (inputType?: InputType) => inputType === 'pin' || inputType === 'otp';
