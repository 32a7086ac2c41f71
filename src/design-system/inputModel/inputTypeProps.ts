/*
 * Gives the platform settings that input types start from: keyboard, longest text, placeholder and
 * autofill hints. `inputKinds` spreads each object into its row and adds the return key there, so
 * a setting made in the row wins over the one made here. `maxLength` limits the text as it is
 * shown, blanks and signs of the mask included, while the `length` in `inputKinds` counts without
 * blanks; the two have to be changed together.
 */
import type {TextInputProps} from '@/platform/text';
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

/**
 * Read-only because these objects are module-wide; whoever needs a variation spreads them into a
 * new one.
 */
type Defaults = Readonly<InputTypeProps>;

export const bankAccountNumberInputTypeProps: Defaults = {
  keyboardType: 'numeric',
  maxLength: 11,
  placeholder: placeholders.BANK_ACCOUNT_NUMBER_MASK_PLACEHOLDER,
};

export const branchCodeInputTypeProps: Defaults = {
  keyboardType: 'numeric',
  maxLength: 7,
  placeholder: placeholders.BRANCH_CODE_MASK_PLACEHOLDER,
};

/**
 * Room for 16 digits and three separators.
 */
export const cardNumberInputTypeProps: Defaults = {
  keyboardType: 'numeric',
  maxLength: 19,
  placeholder: placeholders.CREDIT_CARD_MASK_PLACEHOLDER,
  textContentType: 'creditCardNumber',
};

/**
 * A number shown as "082 123 4567" takes 12 characters for its 10 digits.
 */
export const cellphoneInputTypeProps: Defaults = {
  keyboardType: 'phone-pad',
  maxLength: 12,
  placeholder: placeholders.LOCAL_PHONE_MASK_PLACEHOLDER,
};

/**
 * Must hold the longest valid number, a plus and 15 digits, together with the brackets, dashes and
 * blanks of its mask. If it were too small, the end of a long number would be cut off.
 */
export const cellphoneIntInputTypeProps: Defaults = {
  keyboardType: 'phone-pad',
  maxLength: 21,
  placeholder: placeholders.INTERNATIONAL_PHONE_MASK_PLACEHOLDER,
};

export const companyRegistrationNumberInputTypeProps: Defaults = {
  maxLength: 15,
  placeholder: placeholders.SA_COMPANY_REGISTRATION_NUMBER_MASK_PLACEHOLDER,
};

/**
 * No `maxLength`: an amount has no natural one, so a limit comes from the caller.
 */
export const currencyInputTypeProps: Defaults = {
  keyboardType: 'decimal-pad',
  placeholder: placeholders.CURRENCY_MASK_PLACEHOLDER,
};

export const cvvInputTypeProps: Defaults = {
  keyboardType: 'numeric',
  maxLength: 3,
  placeholder: placeholders.CVV_MASK_PLACEHOLDER,
};

export const cvvInputTypeProps2: Defaults = {
  keyboardType: 'numeric',
  maxLength: 4,
  placeholder: placeholders.CVV_MASK_PLACEHOLDER_2,
};

/**
 * Capitals and corrections would spoil an address while it is typed, though validation accepts
 * either case.
 */
export const emailInputTypeProps: Defaults = {keyboardType: 'default', autoCapitalize: 'none', autoCorrect: false};

/**
 * 13 digits and two blanks, as in "901301 5009 087".
 */
export const idNumberInputTypeProps: Defaults = {
  keyboardType: 'numeric',
  maxLength: 15,
  placeholder: placeholders.SA_ID_NUMBER_MASK_PLACEHOLDER,
};

export const idNumberOrCellphoneInputTypeProps: Defaults = {
  keyboardType: 'numeric',
  maxLength: 13,
  placeholder: 'ID/Cellphone Number',
};

/**
 * 15 digits, which the pattern in `inputKinds` demands exactly, and two separators.
 */
export const imeiInputTypeProps: Defaults = {
  keyboardType: 'numeric',
  maxLength: 17,
  placeholder: placeholders.IMEI_MASK_PLACEHOLDER,
};

export const monthYearInputTypeProps: Defaults = {
  keyboardType: 'numeric',
  maxLength: 9,
  placeholder: placeholders.MONTH_YEAR_MASK_PLACEHOLDER,
};

export const numberInputTypeProps: Defaults = {keyboardType: 'numeric'};

export const passportInputTypeProps: Defaults = {
  maxLength: 10,
  placeholder: placeholders.PASSPOSRT_NUMBER_MASK_PLACEHOLDER,
};

export const passwordInputTypeProps: Defaults = {
  maxLength: 50,
  placeholder: 'Password',
  secureTextEntry: true,
  textContentType: 'password',
};

/**
 * The percent sign takes one of the four places, so "100%" just fits.
 */
export const percentageInputTypeProps: Defaults = {
  keyboardType: 'decimal-pad',
  maxLength: 4,
  placeholder: placeholders.PERCENTAGE_MASK_PLACEHOLDER,
};

export const postalCodeInputTypeProps: Defaults = {
  keyboardType: 'numeric',
  maxLength: 4,
  placeholder: placeholders.POSTAL_CODE_MASK_PLACEHOLDER,
};

export const searchInputTypeProps: Defaults = {keyboardType: 'web-search'};

export const simNumberInputTypeProps: Defaults = {
  keyboardType: 'numeric',
  maxLength: 9,
  placeholder: placeholders.SIM_NUMBER_MASK_PLACEHOLDER,
};

export const taxNumberInputTypeProps: Defaults = {
  keyboardType: 'numeric',
  maxLength: 15,
  placeholder: placeholders.SA_TAX_NUMBER_MASK_PLACEHOLDER,
};

export const textInputTypeProps: Defaults = {keyboardType: 'default', autoCapitalize: 'sentences', multiline: true};

/**
 * Empty, so a field of this type gets only what its row in `inputKinds` adds.
 */
export const utilitiesInputTypeProps: Defaults = {};

export const utilsInputTypeProps: Defaults = {};

export const vatNumberInputTypeProps: Defaults = {
  keyboardType: 'numeric',
  maxLength: 14,
  placeholder: placeholders.SA_VAT_NUMBER_MASK_PLACEHOLDER,
};

export const visaNumberInputTypeProps: Defaults = {
  keyboardType: 'numeric',
  maxLength: 8,
  placeholder: placeholders.VISA_NUMBER_MASK_PLACEHOLDER,
};

/**
 * Like a card number, 16 characters and three separators, and it borrows the card's placeholder.
 */
export const voucherNumberInputTypeProps: Defaults = {
  keyboardType: 'decimal-pad',
  maxLength: 19,
  placeholder: placeholders.CREDIT_CARD_MASK_PLACEHOLDER,
};
