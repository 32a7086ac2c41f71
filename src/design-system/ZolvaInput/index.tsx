import {useImperativeHandle, useRef} from 'react';
import type {TextInputHandle} from '@/platform/text';
import {isCellType} from '../inputModel';
import {AmountField} from './AmountField';
import {CellsField} from './CellsField';
import {PillField} from './PillField';
import type {ZolvaInputProps} from './props';
import {StandardField} from './StandardField';
import {useField} from './useField';

export type {CurrencyInputValue} from '../inputModel';
export type {InputValue, ZolvaInputProps} from './props';

export function ZolvaInput({ref, ...props}: ZolvaInputProps) {
  const input = useRef<TextInputHandle>(null);
  const field = useField(props, input);
  useImperativeHandle(ref, () => input.current as TextInputHandle);

  if (props.largeInput) return <AmountField ref={input} props={props} field={field} />;
  if (props.neumorphic) return <PillField ref={input} props={props} field={field} />;
  if (isCellType(props.inputType)) return <CellsField key={props.inputType} props={props} field={field} />;
  return <StandardField ref={input} props={props} field={field} />;
}

ZolvaInput.displayName = 'ZolvaInput';
