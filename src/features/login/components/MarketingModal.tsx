import {StyleSheet, View} from 'react-native';
import {ZolvaText} from '@/design-system/ZolvaText';
import {OrvaneSans} from '@/design-tokens/enumerations';
import {hexPearl, hexSunshine} from '@/design-tokens/palette';
import {GradientView} from '@/platform/gradient';
import {Text} from '@/platform/text';

const OFFERS = [
  '24 Hour **1 GB** TikTok for **R2**',
  '7 Day **330 MB** WhatsApp for **R10**',
  '7 Day **2 GB** + **2 GB night** + **30 MIN** for **R35**',
];

/** A card of deals. `title` is what the visitor has to do to get them. */
export function MarketingModal({title}: {title: string}) {
  return (
    <GradientView colors={['#363C3F', '#303538']} angle={168} style={styles.card}>
      <ZolvaText bold customSize={16} colorFixed={hexSunshine}>{`${title} and get exclusive deals, like:`}</ZolvaText>
      {OFFERS.map(offer => (
        <View key={offer} style={styles.offer}>
          <View style={styles.bar} />
          <Text style={styles.words}>
            {offer.split('**').map((piece, index) => (
              <Text key={index} style={index % 2 ? styles.strong : styles.plain}>
                {piece}
              </Text>
            ))}
          </Text>
        </View>
      ))}
    </GradientView>
  );
}

const styles = StyleSheet.create({
  card: {gap: 12, padding: 16, borderRadius: 16, overflow: 'hidden'},
  offer: {flexDirection: 'row', gap: 8},
  bar: {width: 3, height: 16, marginTop: 2, borderRadius: 2, backgroundColor: hexSunshine},
  words: {flex: 1, fontSize: 14, lineHeight: 20, color: hexPearl},
  plain: {fontFamily: OrvaneSans.light},
  strong: {fontFamily: OrvaneSans.extraBold},
});
