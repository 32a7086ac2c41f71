import {useIsFocused} from '@react-navigation/native';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ZdsIcon} from '@/component-package/ZdsIcon';
import {ZdsText} from '@/component-package/ZdsText';
import {textOf} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';
import {isFromLink} from '@/core/navigation/fromLink';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {useWhileShown} from '@/core/navigation/useGoBack';
import {useIsDarkMode} from '@/design-system/theme';
import {ZolvaListView} from '@/design-system/ZolvaListView';
import {zdsIconAmong} from '@/design-tokens/icons/zdsIcons';
import {hexPearl, hexRaven} from '@/design-tokens/palette';
import {DeadEndPage} from '@/shell/DeadEndPage';
import {showMissingPage} from '@/shell/webView/missingPage';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';

type ESimItem = {title?: string; subtitle?: string; icon?: string; web_url?: string};

type ESimMenuContent = {heading?: string; items?: ESimItem[]};

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    ESimScreen: ESimMenuContent;
  }
}

export function ESimScreen({navigation, route}: ScreenProps<'ESimScreen'>) {
  const isFocused = useIsFocused();
  const open = useWhileShown((url: string) =>
    url ? navigation.navigate('WebviewScreen', {url, showNavbar: false}) : showMissingPage(),
  );
  const heading = textOf(route.params?.heading);
  const items = recordsOf(route.params?.items);

  if ((!heading && items.length === 0) || isFromLink(route.params)) return <DeadEndPage title="eSIM" />;

  return (
    <ZolvaSafeAreaView pageTitle="eSIM" customNavCloseButton="ChevronLeft">
      <View style={styles.page}>
        <ZdsText size="HeadingS">{heading}</ZdsText>
        {/* Begun anew with the focus, so that no row is marked on return. */}
        <Rows key={String(isFocused)} items={items} onOpen={open} />
      </View>
    </ZolvaSafeAreaView>
  );
}

function Rows({items, onOpen}: {items: ESimItem[]; onOpen: (url: string) => void}) {
  const isDarkMode = useIsDarkMode();
  const [selected, setSelected] = useState(-1);
  const rows = items.map(({title, subtitle, icon, web_url}, index) => ({
    title: textOf(title),
    boldTitle: true,
    titleNumberOfLines: 2,
    body: textOf(subtitle),
    url: textOf(web_url),
    customIconContent: (
      <View style={styles.icon}>
        <ZdsIcon
          name={zdsIconAmong(textOf(icon), 'eSim')}
          size={32}
          colour={isDarkMode === (index === selected) ? hexRaven : hexPearl}
        />
      </View>
    ),
  }));

  return (
    <ZolvaListView
      items={rows}
      parentStyleCard
      alignItemsTop
      onSelectedIndexChanged={setSelected}
      onPress={({selectedItem}) => onOpen(selectedItem.url)}
    />
  );
}

const styles = StyleSheet.create({page: {gap: 24, padding: 16}, icon: {width: 48}});
