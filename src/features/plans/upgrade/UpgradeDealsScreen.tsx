import {Image} from 'expo-image';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {ZolvaCard} from '@/design-system/ZolvaCard';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaText} from '@/design-system/ZolvaText';
import {imageAssets} from '@/design-tokens/images';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';

const SAMPLE = {number: '083 000 0000', device: 'Orvane One 5G', terms: 'R499 PM for 24 months'};

/** A draft with sample content. No route leads to it. */
export function UpgradeDealsScreen() {
  const [isOpen, setOpen] = useState(false);

  return (
    <ZolvaSafeAreaView pageTitle="Upgrade" customNavCloseButton="Close" navCloseButtonAlign="right">
      <View style={styles.page}>
        <ZolvaHeading size="extraSmall">{SAMPLE.number}</ZolvaHeading>
        {['first', 'second'].map(key => (
          <ZolvaCard key={key} pressable alignItems="stretch" onPress={event => event === 'card' && setOpen(true)}>
            <Image source={imageAssets.cvmDeals} contentFit="contain" accessibilityLabel="" style={styles.picture} />
            <ZolvaText bold>{SAMPLE.device}</ZolvaText>
            <ZolvaText>{SAMPLE.terms}</ZolvaText>
          </ZolvaCard>
        ))}
      </View>
      <ZolvaBottomSheet
        open={isOpen}
        setOpen={setOpen}
        title="Upgrade now"
        subTitle={`${SAMPLE.device}, ${SAMPLE.terms}`}
      />
    </ZolvaSafeAreaView>
  );
}

const styles = StyleSheet.create({page: {gap: 16, padding: 16}, picture: {height: 160, marginBottom: 16}});
