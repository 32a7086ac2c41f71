import {Image} from 'expo-image';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {findZolvaIcon} from '@/design-tokens/icons/zolvaIcons';
import {ZolvaBadge} from '@/design-system/ZolvaBadge';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaCard} from '@/design-system/ZolvaCard';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {hexRaven, hexSunshine} from '@/design-tokens/palette';
import type {InboxItem} from './inbox';

export function MessageCard({item, onOpen}: {item: InboxItem; onOpen: (item: InboxItem) => void}) {
  const {icon, date, promotion, title, subtitleV1, action} = item;
  const [failedPicture, setFailedPicture] = useState<string>();
  const image = item.image?.uri === failedPicture ? null : item.image;

  return (
    <ZolvaCard role="link" padding={false} maxWidth={false} onPress={event => event === 'hitState' && onOpen(item)}>
      <View style={styles.message}>
        <ZolvaIcon icon={findZolvaIcon(icon) ? icon : 'Notifications'} size="large" />
        <View style={styles.texts}>
          <View style={styles.ageLine}>
            <ZolvaText bold upperCase size="small" mutedOpacity={0.64}>
              {date}
            </ZolvaText>
            {promotion && <ZolvaBadge mode="pill" value="DEAL" fixedColor={hexSunshine} fixedColorText={hexRaven} />}
          </View>
          <ZolvaText bold size="large">
            {title}
          </ZolvaText>
          <ZolvaText>{subtitleV1}</ZolvaText>
          {!!action && !image && (
            <ZolvaButton type="hyperLink" underLine align="left" text={action} onPress={() => onOpen(item)} />
          )}
        </View>
      </View>
      {image && (
        <Image
          source={image}
          contentFit="cover"
          accessibilityLabel=""
          onError={() => setFailedPicture(image.uri)}
          style={styles.picture}
        />
      )}
    </ZolvaCard>
  );
}

const styles = StyleSheet.create({
  message: {flexDirection: 'row', alignItems: 'flex-start', gap: 16, padding: 16},
  texts: {flex: 1, gap: 4},
  ageLine: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  picture: {width: '100%', height: 220},
});
