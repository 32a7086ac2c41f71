import {Image, StyleSheet, View, type ImageStyle} from 'react-native';
import {FormatText} from '@/design-system/FormatText';
import {useIsDarkMode} from '@/design-system/theme';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaGlow} from '@/design-system/ZolvaGlow';
import {ZolvaText} from '@/design-system/ZolvaText';
import {imageAssets} from '@/design-tokens/images';

type AddCardProps = {onAddCard: () => void};

const INSTRUCTIONS = [
  'Add a bank card now to enjoy faster once-off payments and hassle-free recurring payments.',
  'Your bank card information is protected against theft and fraud.',
  'When you add a card, R1 will be charged for verification and reversed in 2 to 7 days.',
];

export function AddCardSection({onAddCard}: AddCardProps) {
  return (
    <View style={styles.section}>
      <View style={styles.note}>
        <CardPicture style={styles.smallPicture} />
        <View style={styles.noteText}>
          <ZolvaText>
            When you add a card,<FormatText styles={['bold']}> R1 </FormatText>
            {'will be charged for verification and reversed in 2 to 7 days.\nAdd up to 5 cards.'}
          </ZolvaText>
        </View>
      </View>
      <ZolvaButton
        testID="add-card-section-button"
        text="Add card"
        theme="tertiary"
        align="center"
        onPress={onAddCard}
      />
    </View>
  );
}

export function NoCardsDisplay({onAddCard}: AddCardProps) {
  return (
    <View style={styles.page}>
      <View style={styles.top}>
        <ZolvaGlow distance={100} />
        <CardPicture testID="no-cards-icon" style={styles.largePicture} />
        <ZolvaText testID="no-cards-title" bold customSize={24} align="center">
          {"You haven't saved \n a card yet."}
        </ZolvaText>
      </View>
      <View style={styles.instructions}>
        {INSTRUCTIONS.map((line, index) => (
          <ZolvaText key={line} testID={`instruction-${index}`} customSize={16} listItemStyle>
            {line}
          </ZolvaText>
        ))}
      </View>
      <ZolvaButton testID="add-card-button" text="Add card" align="center" onPress={onAddCard} />
    </View>
  );
}

function CardPicture(props: {testID?: string; style: ImageStyle}) {
  const source = useIsDarkMode() ? imageAssets.paymentCardIconDark : imageAssets.paymentCardIcon;
  return <Image {...props} source={source} resizeMode="contain" />;
}

const styles = StyleSheet.create({
  section: {gap: 30, marginTop: 'auto', paddingBottom: 70},
  note: {flexDirection: 'row', gap: 12},
  noteText: {flex: 1},
  smallPicture: {width: 21, height: 15, marginTop: 2},
  page: {flexGrow: 1, gap: 24, paddingBottom: 40},
  top: {alignItems: 'center', gap: 24, paddingVertical: 40},
  largePicture: {width: 84, height: 60},
  instructions: {flexGrow: 1, gap: 20, paddingHorizontal: 8},
});
