/*
 * Shows a heading over a vertical radio list and keeps the chosen index itself, while the parent
 * hears of a choice through `onBundleChange`.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {ZolvaHeading} from '../ZolvaHeading';
import {ZolvaRadioButton, type RadioButtonItem} from '../ZolvaRadioButton';
import {ZolvaSpacer} from '../ZolvaSpacer';

type ZolvaCalendarProps = {
  testID?: string;
  title?: string;
  /**
   * If this is missing or empty, the default heading speaks of a period instead of bundles.
   */
  bundles?: RadioButtonItem[];
  /** The entry selected at first show. */
  selectedBundleIndex?: number;
  onBundleChange?: (bundle: RadioButtonItem) => void;
};

/** A filter panel: a heading over a one-choice list of bundles or periods. */
export function ZolvaCalendar({
  testID,
  title,
  bundles = [],
  selectedBundleIndex = 0,
  onBundleChange,
}: ZolvaCalendarProps) {
  // The prop is only the starting value: a later change of `selectedBundleIndex` does not move the
  // selection. To reset it, the parent has to mount the panel anew, for instance with another
  // `key`.
  const [selectedIndex, setSelectedIndex] = useState(selectedBundleIndex);
  return (
    <View style={{flex: 1}}>
      <ZolvaHeading customSize={24}>
        {title || (bundles.length > 0 ? 'Filter bundles.' : 'Filter period.')}
      </ZolvaHeading>
      <ZolvaSpacer marginBottom={4} />
      <ZolvaRadioButton
        testID={partId(testID, 'bundles')}
        orientation="vertical"
        items={bundles}
        selectedIndex={selectedIndex}
        onSelectedIndexChanged={setSelectedIndex}
        onPress={onBundleChange}
      />
      <ZolvaSpacer height={40} />
    </View>
  );
}
