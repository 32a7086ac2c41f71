import {useIsFocused} from '@react-navigation/native';
import {memo, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import type {PurchasedBundle} from '@/core/api/records/balance';
import {textOf} from '@/core/format/values';
import {FormatText} from '@/design-system/FormatText';
import {useIsDarkMode} from '@/design-system/theme';
import {ZolvaBadge} from '@/design-system/ZolvaBadge';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaDropdown} from '@/design-system/ZolvaDropdown';
import {ZolvaText} from '@/design-system/ZolvaText';
import {hexToRGB} from '@/design-tokens/colorMath';
import {hexCharcoalBlue, hexSteelBlue} from '@/design-tokens/palette';
import {formatBundleName, formatSize, withStatus} from './bundles';
import {LongList} from './LongList';
import {MoreRows, Panel, Section, SectionTitle} from './parts';

type BundleHistoryProps = {
  bundles: PurchasedBundle[];
  msisdn: string;
  activeIndex?: number;
};

const FILTERS = [{title: 'Active'}, {title: 'Expired'}];
const FIRST_ROWS = 3;

/** The bundles that a number bought, the active or the expired ones. */
export const BundleHistory = memo(function BundleHistory({bundles, msisdn, activeIndex}: BundleHistoryProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  const [filter, setFilter] = useState({title: 'Active', bundles, msisdn, activeIndex});
  const isFocused = useIsFocused();
  if (filter.bundles !== bundles || filter.msisdn !== msisdn || filter.activeIndex !== activeIndex) {
    setFilter({title: 'Active', bundles, msisdn, activeIndex});
  }
  if (!isFocused) return null;

  const list = withStatus(bundles, filter.title);
  const rows = isExpanded ? list : list.slice(0, FIRST_ROWS);

  return (
    <Section>
      <View style={styles.row}>
        <View style={styles.rest}>
          <SectionTitle>Recharges.</SectionTitle>
        </View>
        <ZolvaDropdown
          // The dropdown would go on showing its last pick after the filter was put back.
          key={filter.title}
          variant="button"
          align="right"
          fullWidth={false}
          btnCompact
          icon="Filter"
          text={filter.title}
          title="Filter bundles."
          closeButtonText="Close"
          items={FILTERS}
          itemsStyle="card"
          selectedIndex={FILTERS.findIndex(({title}) => title === filter.title)}
          onPress={({selectedItem}) => setFilter({...filter, title: selectedItem.title})}
        />
      </View>
      <Panel>
        {list.length === 0 ? (
          <View>
            <SectionTitle size={16}>There is no history for this period.</SectionTitle>
            <ZolvaText>Widen the time frame to see more.</ZolvaText>
          </View>
        ) : (
          <View>
            <LongList rows={rows}>{(bundle, index) => <BundleRow bundle={bundle} isFirst={index === 0} />}</LongList>
          </View>
        )}
        {list.length > FIRST_ROWS && (
          <MoreRows shown={rows.length} total={list.length} onPress={() => setIsExpanded(!isExpanded)} />
        )}
      </Panel>
    </Section>
  );
});

function BundleRow({bundle, isFirst}: {bundle: PurchasedBundle; isFirst: boolean}) {
  const color = useIsDarkMode() ? hexSteelBlue : hexCharcoalBlue;
  const faint = hexToRGB(color, 0.72);
  const {label, displayName, separator, hour} = bundle.expiryDate ?? {};

  return (
    <View style={styles.bundle}>
      {!isFirst && <ZolvaDivider cardContext verticalPadding={10} />}
      <View style={styles.row}>
        <View style={styles.rest}>
          <ZolvaText numberOfLines={3}>{formatBundleName(bundle.name)}</ZolvaText>
        </View>
        <FormatText styles={['extraBold', 'fontSize']} fontSize={16}>
          {formatSize(bundle)}
        </FormatText>
      </View>
      <View style={[styles.row, styles.wrapping]}>
        <ZolvaText size="small" bold upperCase colorFixed={color}>
          <FormatText colorFixed={faint}>{textOf(label)}</FormatText>
          {` ${textOf(displayName)}`}
          <FormatText colorFixed={faint}>{`  ${textOf(separator)}  `}</FormatText>
          {textOf(hour)}
        </ZolvaText>
        <View style={styles.row}>
          {!!bundle.isPromotional && (
            <ZolvaBadge mode="pill" theme="secondary" fixedColor={color} value="PROMOTIONAL" />
          )}
          {!!bundle.isShareable && <ZolvaBadge mode="pill" theme="secondary" value="SHAREABLE" />}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bundle: {gap: 4},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8},
  wrapping: {flexWrap: 'wrap'},
  rest: {flex: 1},
});
