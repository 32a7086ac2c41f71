import {StyleSheet, View} from 'react-native';
import {ZdsText} from '@/component-package/ZdsText';
import type {InboxMessage} from '@/core/api/records/notification';
import {textOf} from '@/core/format/values';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {useWhileShown} from '@/core/navigation/useGoBack';
import {useIsDarkMode} from '@/design-system/theme';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaCard} from '@/design-system/ZolvaCard';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaText} from '@/design-system/ZolvaText';
import {showNotice} from '@/design-system/ZolvaToast';
import {hexPearl, hexRaven} from '@/design-tokens/palette';
import {copyText} from '@/platform/clipboard';
import {DeadEndPage} from '@/shell/DeadEndPage';
import {showMissingPage} from '@/shell/webView/missingPage';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {CLOSE_AT_RIGHT} from '../components/frame';
import type {InboxItem} from './inbox';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    NotificationWingmateDetailsScreen: {selectItem?: Partial<InboxItem>};
  }
}

const COPY_LOOKS = {
  light: {icon: 'CopyLight', customBgColor: hexRaven, customFontColor: hexPearl, customIconColor: hexPearl},
  dark: {icon: 'Copy', customBgColor: hexPearl, customFontColor: hexRaven, customIconColor: hexRaven},
};

async function copy(name: string, text: string) {
  showNotice({title: (await copyText(text)) ? `${name} copied.` : `The ${name} could not be copied.`});
}

export function NotificationWingmateDetailsScreen({
  navigation,
  route,
}: ScreenProps<'NotificationWingmateDetailsScreen'>) {
  const message = route.params?.selectItem?.selectedData;
  const openPage = useWhileShown((url: string) =>
    url ? navigation.navigate('WebviewScreen', {url}) : showMissingPage(),
  );

  if (!message) return <DeadEndPage title="Notifications" />;

  return (
    <ZolvaSafeAreaView {...CLOSE_AT_RIGHT} pageTitle="Notifications">
      <Message message={message} onOpenPage={openPage} />
    </ZolvaSafeAreaView>
  );
}

function Message({message, onOpenPage}: {message: InboxMessage; onOpenPage: (url: string) => void}) {
  const view = message.detailedMessageView;
  const [url, pin] = [textOf(view?.url), textOf(view?.pin)];
  const links = [view?.termsAndConditions, view?.learnMore].filter(link => textOf(link?.title));
  const copyLook = COPY_LOOKS[useIsDarkMode() ? 'dark' : 'light'];

  return (
    <View style={styles.page}>
      <ZolvaHeading paddingBottom={false}>{textOf(view?.title)}</ZolvaHeading>
      <ZolvaText customSize={16}>{textOf(message.content?.MESSAGEV1)}</ZolvaText>
      <ZolvaText bold align="center" customSize={16}>
        {url}
      </ZolvaText>
      {!!url && <ZolvaButton text="Copy URL" align="center" onPress={() => copy('URL', url)} />}
      {!!pin && (
        <ZolvaCard blurBg customBorderRadius={64} pressable={false} maxWidth={false}>
          <View style={styles.pin}>
            <ZolvaText bold align="center" customSize={32}>
              {pin}
            </ZolvaText>
            <ZolvaButton
              {...copyLook}
              text="Copy PIN"
              align="center"
              gradientBtn={false}
              hitStateTimeout={500}
              onPress={() => copy('PIN', pin)}
            />
          </View>
        </ZolvaCard>
      )}
      <ZolvaText bold customSize={16}>
        {textOf(view?.content?.title)}
      </ZolvaText>
      <ZdsText>{textOf(view?.content?.label)}</ZdsText>
      <View>
        {links.map((link, index) => (
          <ZolvaButton
            key={index}
            text={textOf(link?.title)}
            type="hyperLink"
            underLine
            align="left"
            onPress={() => onOpenPage(textOf(link?.url))}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({page: {gap: 16, padding: 16}, pin: {gap: 16, paddingVertical: 8}});
