/*
 * Gathers the home widgets in one table and turns a name sent by the server into a drawn element.
 * The table's keys are the component names themselves, so renaming a component here also changes
 * the name under which applets can ask for it. The two notification widgets are wrapped once, when
 * the module loads; wrapping them during a render would create a new component type each time and
 * remount the cards. drawWidget is the way from an applet's data to the table.
 */
import {createElement, type ComponentType} from 'react';
import {View} from 'react-native';
import {lookUp} from '@/design-tokens/lookUp';
import {AppletWidget_Notifications} from '../notifications/AppletWidget_Notifications';
import {AppletWidget_Notifications_New} from '../notifications/AppletWidget_Notifications_New';
import {AppletWidget_DefaultNumber} from '../numbers/AppletWidget_DefaultNumber';
import {AppletWidget_LinkYourNumber} from '../numbers/AppletWidget_LinkYourNumber';
import {AppletWidget_Stories} from '../stories/HomeStoriesWidget';
import type {AppletWidgetProps} from './widgetFrame';
import {AppletWidget_Balances} from './widgets/AppletWidget_Balances';
import {AppletWidget_BillSoFar} from './widgets/AppletWidget_BillSoFar';
import {AppletWidget_InstantRecharge} from './widgets/AppletWidget_InstantRecharge';
import {AppletWidget_Kreda} from './widgets/AppletWidget_Kreda';
import {AppletWidget_Kuvo} from './widgets/AppletWidget_Kuvo';
import {AppletWidget_Spotlo} from './widgets/AppletWidget_Spotlo';
import {
  AppletWidget_AccountManagement,
  AppletWidget_DataShare,
  AppletWidget_Feedback,
  AppletWidget_Help,
  AppletWidget_Insurance,
  AppletWidget_MyProducts,
  AppletWidget_OrvanePay,
  AppletWidget_Subscriptions,
  AppletWidget_SummerCampaign,
} from './widgets/navigationTiles';
import {
  AppletWidget_ArcadeGame,
  AppletWidget_Enterprise,
  AppletWidget_Roaming,
  AppletWidget_ViduZizu_ReferAFriend,
} from './widgets/partnerWidgets';
import {AppletWidget_Recharge, AppletWidget_Recharge_old} from './widgets/rechargeStrips';
import {AppletWidget_Gifts, AppletWidget_HelvoBucks} from './widgets/rewardWidgets';

/**
 * One props type for the whole table, so that drawWidget can pass the same props to whichever
 * widget it finds.
 */
type Widget = ComponentType<AppletWidgetProps>;

/** The notification cards bring the page's side margins along, which a grid has already given them. */
const edgeToEdge = (Cards: Widget) => (props: AppletWidgetProps) => (
  <View style={{marginHorizontal: -16}}>
    <Cards {...props} />
  </View>
);

/** Every widget, under the name by which an applet's `appletData` asks for it. */
export const AppletWidgets: Record<string, Widget> = {
  AppletWidget_DefaultNumber,
  AppletWidget_Notifications: edgeToEdge(AppletWidget_Notifications),
  AppletWidget_Notifications_New: edgeToEdge(AppletWidget_Notifications_New),
  AppletWidget_Stories,
  AppletWidget_Recharge,
  AppletWidget_Recharge_old,
  AppletWidget_InstantRecharge,
  AppletWidget_AccountManagement,
  AppletWidget_Kuvo,
  AppletWidget_BillSoFar,
  AppletWidget_LinkYourNumber,
  AppletWidget_OrvanePay,
  AppletWidget_ViduZizu_ReferAFriend,
  AppletWidget_Kreda,
  AppletWidget_MyProducts,
  AppletWidget_Subscriptions,
  AppletWidget_Help,
  AppletWidget_Balances,
  AppletWidget_Feedback,
  AppletWidget_HelvoBucks,
  AppletWidget_Gifts,
  AppletWidget_DataShare,
  AppletWidget_SummerCampaign,
  AppletWidget_Spotlo,
  AppletWidget_Insurance,
  AppletWidget_Roaming,
  AppletWidget_Enterprise,
  AppletWidget_ArcadeGame,
};

/** The widget that an applet's `appletData` names; nothing for another text or for a card's own data. */
export function drawWidget(appletData: unknown, props: AppletWidgetProps = {}) {
  // appletData can also carry a card's own data, so anything but a string is ruled out before the
  // lookup. A string that names no widget gives undefined as well.
  const widget = typeof appletData === 'string' ? lookUp(AppletWidgets, appletData) : undefined;
  // The widget becomes an element and is not called as a function, so its hooks belong to it and
  // not to the caller. Without a widget the result is undefined, which React draws as nothing and
  // a caller can test for.
  return widget && createElement(widget, props);
}
