/*
 * Lays out up to three contact cards, each of which opens a link for chat, mail or phone. The
 * addresses come from the settings, and one shared card component draws them all.
 */
import {StyleSheet, View} from 'react-native';
import {formatPhoneNumberWithSpacing, formatSouthAfricanPhoneNumber} from '@/core/format/phone';
import {settings} from '@/core/settings';
import {ZolvaCard} from '@/design-system/ZolvaCard';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {ZolvaConst} from '@/design-tokens/enumerations';
import {openLink} from '@/platform/links';

/** The ways to customer care that need no app. One whose setting is missing is left out. */
export function ContactCards() {
  const {CUSTOMER_CARE_WHATSAPP: chat, CUSTOMER_CARE_EMAIL: mail, CUSTOMER_CARE_PHONE: phone} = settings;

  // The double negation keeps an empty setting from being rendered as bare text, which React
  // Native does not allow inside a View. The chat card fills a row of its own; mail and phone
  // start at 50% and 30%, which leaves room for the gap, and grow to fill the second row.
  return (
    <View style={styles.cards}>
      {!!chat && (
        <ContactCard
          icon="Whatsapp"
          text={formatPhoneNumberWithSpacing(chat) ?? chat}
          link={`whatsapp://send?phone=${formatSouthAfricanPhoneNumber(chat)}`}
          basis="100%"
        />
      )}
      {!!mail && <ContactCard icon="Email" text="Customer care" link={`mailto:${mail}`} basis="50%" />}
      {!!phone && <ContactCard icon="AirtimeSolid" text="Phone" link={`tel:${phone}`} basis="30%" />}
    </View>
  );
}

type ContactCardProps = {icon: string; text: string; link: string; basis: `${number}%`};

/**
 * The text doubles as the accessibility label, and growing lets a card take the whole row when its
 * neighbour is left out.
 */
function ContactCard({icon, text, link, basis}: ContactCardProps) {
  return (
    <View style={{flexGrow: 1, flexBasis: basis}}>
      <ZolvaCard shadow maxWidth={false} aria-label={text} onPress={() => void openLink(link)}>
        <View style={styles.content}>
          <ZolvaIcon icon={icon} customSize={24} />
          <ZolvaText bold>{text}</ZolvaText>
        </View>
      </ZolvaCard>
    </View>
  );
}

const styles = StyleSheet.create({
  cards: {flexDirection: 'row', flexWrap: 'wrap', gap: ZolvaConst.baseContainerSpacing},
  content: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8},
});
