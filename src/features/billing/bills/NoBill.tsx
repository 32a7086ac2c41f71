import {ZolvaText} from '@/design-system/ZolvaText';

export function NoBill() {
  return (
    <ZolvaText testID="bill-item-no-current-bill" bold size="large" align="center">
      No Current Bill
    </ZolvaText>
  );
}
