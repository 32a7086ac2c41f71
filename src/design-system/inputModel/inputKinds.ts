import type {InputType} from '@/core/inputTypes';
import type {TextInputProps} from '@/platform/text';
import * as masks from './masks';
import * as placeholders from './placeholders';

/** What an input type asks of the platform's text field. */
export type InputTypeProps = Pick<
  TextInputProps,
  | 'keyboardType'
  | 'maxLength'
  | 'placeholder'
  | 'secureTextEntry'
  | 'textContentType'
  | 'autoCapitalize'
  | 'autoCorrect'
  | 'multiline'
  | 'numberOfLines'
  | 'returnKeyType'
  | 'autoComplete'
  | 'onChangeText'
  | 'onFocus'
  | 'onBlur'
>;

type InputKind = {
  props: Readonly<InputTypeProps>;
  mask?: (text: string, noPrefix?: boolean) => string;
  /** Matches one character that the type keeps. */
  characters?: RegExp;
  /** Lengths without blanks; they hold over the caller's. */
  length?: {min: number; max: number};
  /** What the mask adds besides blanks, and validation therefore ignores. */
  signs?: RegExp;
  shape?: {pattern: RegExp; message: string; failsEmpty?: boolean};
};

const inputKinds: Record<InputType, InputKind> = {
  bankAccountNumber: {
    props: {
      keyboardType: 'numeric',
      maxLength: 11,
      placeholder: placeholders.BANK_ACCOUNT_NUMBER_MASK_PLACEHOLDER,
      returnKeyType: 'next',
      numberOfLines: 1,
    },
    mask: masks.bankAccountNumberMask,
    characters: /[0-9]/,
    length: {min: 8, max: 11},
  },
  branchCode: {
    props: {
      keyboardType: 'numeric',
      maxLength: 7,
      placeholder: placeholders.BRANCH_CODE_MASK_PLACEHOLDER,
      returnKeyType: 'done',
    },
    mask: masks.branchCodeMask,
    characters: /[0-9]/,
  },
  cardNumber: {
    props: {
      keyboardType: 'numeric',
      maxLength: 19,
      placeholder: placeholders.CREDIT_CARD_MASK_PLACEHOLDER,
      returnKeyType: 'next',
      autoComplete: 'cc-number',
      numberOfLines: 1,
      textContentType: 'creditCardNumber',
    },
    mask: masks.cardNumberMask,
    characters: /[0-9]/,
    length: {min: 16, max: 16},
  },
  cellphone: {
    props: {
      keyboardType: 'phone-pad',
      maxLength: 12,
      placeholder: placeholders.LOCAL_PHONE_MASK_PLACEHOLDER,
      returnKeyType: 'next',
      autoComplete: 'tel',
      numberOfLines: 1,
    },
    mask: masks.cellphoneMask,
    characters: /[0-9]/,
    length: {min: 10, max: 10},
    shape: {pattern: /^(\+27|0)[678][0-9]{8}$/, message: 'Invalid cellphone number'},
  },
  cellphoneInt: {
    props: {
      keyboardType: 'phone-pad',
      maxLength: 21,
      placeholder: placeholders.INTERNATIONAL_PHONE_MASK_PLACEHOLDER,
      returnKeyType: 'next',
      autoComplete: 'tel',
      numberOfLines: 1,
    },
    mask: masks.cellphoneIntMask,
    characters: /[0-9+]/,
    signs: /[()-]/g,
    shape: {pattern: /^\+[0-9]{8,15}$/, message: 'Invalid international phone number'},
  },
  companyRegistrationNumber: {
    props: {
      maxLength: 15,
      placeholder: placeholders.SA_COMPANY_REGISTRATION_NUMBER_MASK_PLACEHOLDER,
      returnKeyType: 'next',
      numberOfLines: 1,
    },
    mask: masks.companyRegistrationNumberMask,
    characters: /[0-9]/,
    length: {min: 8, max: 15},
  },
  currency: {
    props: {
      keyboardType: 'decimal-pad',
      placeholder: placeholders.CURRENCY_MASK_PLACEHOLDER,
      returnKeyType: 'next',
      numberOfLines: 1,
    },
    mask: masks.currencyMask,
    characters: /[0-9.]/,
    signs: /^R/,
    shape: {pattern: /^(?:[0-9]+\.?[0-9]*|\.[0-9]+)$/, message: 'Invalid amount', failsEmpty: true},
  },
  cvv: {
    props: {
      keyboardType: 'numeric',
      maxLength: 3,
      placeholder: placeholders.CVV_MASK_PLACEHOLDER,
      returnKeyType: 'next',
      autoComplete: 'cc-csc',
      numberOfLines: 1,
    },
    mask: masks.cvvMask,
    characters: /[0-9]/,
    length: {min: 3, max: 3},
  },
  cvv2: {
    props: {
      keyboardType: 'numeric',
      maxLength: 4,
      placeholder: placeholders.CVV_MASK_PLACEHOLDER_2,
      returnKeyType: 'done',
    },
    mask: masks.cvvMask2,
    length: {min: 4, max: 4},
  },
  email: {
    props: {
      keyboardType: 'default',
      returnKeyType: 'done',
      autoComplete: 'email',
      autoCapitalize: 'none',
      autoCorrect: false,
    },
    shape: {pattern: /^[A-Z0-9._%+-]+@[A-Z0-9.-]+\.[A-Z]{2,}$/i, message: 'Invalid email address'},
  },
  idNumber: {
    props: {
      keyboardType: 'numeric',
      maxLength: 15,
      placeholder: placeholders.SA_ID_NUMBER_MASK_PLACEHOLDER,
      returnKeyType: 'next',
      numberOfLines: 1,
    },
    mask: masks.idNumberMask,
    characters: /[0-9]/,
    shape: {
      pattern: /^[0-9]{2}(0[1-9]|1[0-2])(0[1-9]|[12][0-9]|3[01])[0-9]{7}$/,
      message: 'Invalid ID Number',
      failsEmpty: true,
    },
  },
  idNumberOrCellphone: {
    props: {
      keyboardType: 'numeric',
      maxLength: 13,
      placeholder: 'ID/Cellphone Number',
      returnKeyType: 'next',
      numberOfLines: 1,
    },
    characters: /[0-9]/,
    length: {min: 10, max: 14},
  },
  imei: {
    props: {
      keyboardType: 'numeric',
      maxLength: 17,
      placeholder: placeholders.IMEI_MASK_PLACEHOLDER,
      returnKeyType: 'next',
      numberOfLines: 1,
    },
    mask: masks.imeiMask,
    characters: /[0-9]/,
    shape: {pattern: /^[0-9]{15}$/, message: 'Invalid IMEI'},
  },
  monthYear: {
    props: {
      keyboardType: 'numeric',
      maxLength: 9,
      placeholder: placeholders.MONTH_YEAR_MASK_PLACEHOLDER,
      returnKeyType: 'next',
      numberOfLines: 1,
    },
    mask: masks.monthYearMask,
    characters: /[0-9]/,
    shape: {pattern: /^(0[1-9]|1[0-2])\/[0-9]{2}$/, message: 'Invalid month/year'},
  },
  number: {
    props: {keyboardType: 'numeric', returnKeyType: 'done'},
    characters: /[0-9]/,
  },
  otp: {
    props: {
      keyboardType: 'numeric',
      maxLength: 1,
      placeholder: '-',
      returnKeyType: 'next',
      textContentType: 'oneTimeCode',
    },
    mask: masks.numberMask,
  },
  passport: {
    props: {
      maxLength: 10,
      placeholder: placeholders.PASSPOSRT_NUMBER_MASK_PLACEHOLDER,
      returnKeyType: 'next',
      numberOfLines: 1,
    },
  },
  password: {
    props: {
      maxLength: 50,
      placeholder: 'Password',
      returnKeyType: 'next',
      autoComplete: 'password',
      numberOfLines: 1,
      secureTextEntry: true,
      textContentType: 'password',
    },
  },
  percentage: {
    props: {
      keyboardType: 'decimal-pad',
      maxLength: 4,
      placeholder: placeholders.PERCENTAGE_MASK_PLACEHOLDER,
      returnKeyType: 'next',
      numberOfLines: 1,
    },
    mask: masks.percentageMask,
    characters: /[0-9]/,
    signs: /%$/,
    shape: {pattern: /^(?:[0-9]+\.?[0-9]*|\.[0-9]+)$/, message: 'Invalid percentage', failsEmpty: true},
  },
  pin: {
    props: {
      keyboardType: 'numeric',
      maxLength: 1,
      placeholder: '-',
      returnKeyType: 'next',
      textContentType: 'oneTimeCode',
    },
    mask: masks.numberMask,
    length: {min: 4, max: 6},
  },
  postalCode: {
    props: {
      keyboardType: 'numeric',
      maxLength: 4,
      placeholder: placeholders.POSTAL_CODE_MASK_PLACEHOLDER,
      returnKeyType: 'next',
      autoComplete: 'postal-code',
      numberOfLines: 1,
    },
    characters: /[0-9]/,
    length: {min: 4, max: 6},
  },
  search: {
    props: {keyboardType: 'web-search', returnKeyType: 'search', numberOfLines: 1},
  },
  simNumber: {
    props: {
      keyboardType: 'numeric',
      maxLength: 9,
      placeholder: placeholders.SIM_NUMBER_MASK_PLACEHOLDER,
      returnKeyType: 'done',
    },
    mask: masks.simNumberMask,
    length: {min: 9, max: 9},
  },
  taxNumber: {
    props: {
      keyboardType: 'numeric',
      maxLength: 15,
      placeholder: placeholders.SA_TAX_NUMBER_MASK_PLACEHOLDER,
      returnKeyType: 'next',
      numberOfLines: 1,
    },
    mask: masks.taxNumberMask,
    characters: /[0-9]/,
    length: {min: 10, max: 15},
  },
  text: {
    props: {keyboardType: 'default', returnKeyType: 'done', autoCapitalize: 'sentences', multiline: true},
  },
  utilities: {
    props: {returnKeyType: 'go', numberOfLines: 1},
  },
  username: {
    props: {returnKeyType: 'done', autoComplete: 'username'},
  },
  utils: {
    props: {returnKeyType: 'go', numberOfLines: 1},
  },
  vatNumber: {
    props: {
      keyboardType: 'numeric',
      maxLength: 14,
      placeholder: placeholders.SA_VAT_NUMBER_MASK_PLACEHOLDER,
      returnKeyType: 'next',
      numberOfLines: 1,
    },
    mask: masks.vatNumberMask,
    characters: /[0-9]/,
    length: {min: 10, max: 14},
  },
  visaNumber: {
    props: {
      keyboardType: 'numeric',
      maxLength: 8,
      placeholder: placeholders.VISA_NUMBER_MASK_PLACEHOLDER,
      returnKeyType: 'done',
    },
    mask: masks.visaNumberMask,
    length: {min: 8, max: 8},
  },
  voucherNumber: {
    props: {
      keyboardType: 'decimal-pad',
      maxLength: 19,
      placeholder: placeholders.CREDIT_CARD_MASK_PLACEHOLDER,
      returnKeyType: 'done',
    },
    mask: masks.voucherNumberMask,
    length: {min: 16, max: 16},
  },
};

const untyped: InputKind = {props: {returnKeyType: 'done'}};

/** Server content names types too, so an unknown name gives a plain field. */
export const inputKindOf = (inputType?: InputType): InputKind => (inputType && inputKinds[inputType]) || untyped;

/** Whether the type is entered as one cell for each digit. */
export const isCellType = (inputType?: InputType) => inputType === 'pin' || inputType === 'otp';
