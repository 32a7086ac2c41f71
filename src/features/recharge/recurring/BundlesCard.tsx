import {FlatList, StyleSheet, View} from 'react-native';
import type {RecurringBundleGroup, RecurringBundle} from '@/core/api/records/purchase';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {textOf} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';
import {FormatText} from '@/design-system/FormatText';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaCard} from '@/design-system/ZolvaCard';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaDropdown} from '@/design-system/ZolvaDropdown';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaText} from '@/design-system/ZolvaText';

type OnCancel = (bundle: RecurringBundle) => void;

export function BundlesCard({bundles: group, onCancel}: {bundles: RecurringBundleGroup; onCancel: OnCancel}) {
  const periods = recordsOf(group.validityFilter).map(({title, displayName}) => ({
    title: textOf(title),
    subTitle: textOf(displayName),
    value: textOf(displayName),
  }));

  return (
    <ZolvaCard pressable={false} bodyWidth>
      <View style={styles.header}>
        <View>
          <ZolvaText>{group.linkedNumber?.isDefault === true ? 'Default number' : 'Linked number'}</ZolvaText>
          <ZolvaText bold customSize={16}>
            {formatPhoneNumberWithSpacing(textOf(group.linkedNumber?.msisdn))}
          </ZolvaText>
        </View>
        {periods.length > 0 && (
          <View>
            <ZolvaDropdown
              variant="button"
              btnCompact
              fullWidth={false}
              icon="SortBy"
              text="Sort by..."
              title="Sort by renewal period."
              closeButtonText="Close"
              items={periods}
            />
          </View>
        )}
      </View>
      <ZolvaDivider cardContext />
      <FlatList
        data={recordsOf(group.bundles)}
        renderItem={({item}) => <BundleRow bundle={item} onCancel={onCancel} />}
        keyExtractor={(_bundle, index) => String(index)}
        ItemSeparatorComponent={Separator}
        windowSize={5}
      />
    </ZolvaCard>
  );
}

const Separator = () => <ZolvaDivider cardContext />;

function BundleRow({bundle, onCancel}: {bundle: RecurringBundle; onCancel: OnCancel}) {
  const {label, displayName, separator, hour} = bundle.expiryDate ?? {};
  const name = textOf(bundle.name);
  const size = textOf(bundle.size?.displayName);

  return (
    <View style={styles.bundle}>
      <ZolvaHeading customSize={18} paddingBottom={false}>
        {name}
      </ZolvaHeading>
      <View style={styles.renewal}>
        <ZolvaText bold customSize={12} mutedOpacity={0.4}>
          {textOf(label)}
        </ZolvaText>
        <ZolvaText bold upperCase customSize={12}>
          {textOf(displayName)} <FormatText styles={['extraLight']}>{textOf(separator)}</FormatText> {textOf(hour)}
        </ZolvaText>
      </View>
      <View style={styles.size}>
        <ZolvaText bold customSize={28}>
          {size}
        </ZolvaText>
        {!/promo/i.test(size) && (
          <ZolvaButton
            text="CANCEL"
            aria-label={`Cancel ${name}`}
            theme="tertiary"
            compact
            maxWidth={false}
            onPress={() => onCancel(bundle)}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8, paddingBottom: 16},
  bundle: {gap: 4, paddingVertical: 16},
  renewal: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 6},
  size: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8},
});
