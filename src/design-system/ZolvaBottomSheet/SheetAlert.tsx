/*
 * Lays an alert over the top of a sheet for ten seconds and lets touches through to what lies
 * below.
 */
import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ZolvaAlert, type ZolvaAlertProps} from '../ZolvaAlert';
import {SHEET_INSET} from './sheetLayout';

const SHOWN_FOR = 10_000;

export function SheetAlert({alert}: {alert: ZolvaAlertProps}) {
  // Holds the expired alert itself instead of a flag, so a new object shows at once. Objects are
  // compared by identity: an equal copy also starts the time again.
  const [expired, setExpired] = useState<ZolvaAlertProps>();

  useEffect(() => {
    const timer = setTimeout(() => setExpired(alert), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [alert]);

  if (alert === expired) return null;
  return (
    <View role="alert" aria-live="polite" style={styles.layer}>
      <ZolvaAlert {...alert} icon={alert.icon || 'Info'} neumorphic color="yellow" size="large" />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {position: 'absolute', top: SHEET_INSET, left: 0, right: 0, padding: SHEET_INSET, pointerEvents: 'none'},
});
