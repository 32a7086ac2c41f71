import {useLayoutEffect, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useNoteMovement} from '@/core/interaction/useNoteMovement';
import {ZolvaLoadingIndicator} from '@/design-system/ZolvaLoadingIndicator';
import {ZolvaConst} from '@/design-tokens/enumerations';
import {FallOut} from './FallOut';

export type Query<Data> = {data: Data | undefined; isError: boolean; isFetching: boolean; refetch: () => unknown};

type QueryViewProps<Data> = {
  query: Query<Data>;
  /** Texts that take the place of those of `FallOut`. */
  failed?: {title: string; body?: string; button?: string; icon?: 'Info' | 'Fault'};
  /** Drawn for a good answer that holds nothing: null, or an empty list. */
  empty?: ReactNode;
  /** Drawn in place of the loader, a skeleton for example. */
  waiting?: ReactNode;
  children: (data: NonNullable<Data>) => ReactNode;
};

/** Draws a query's waiting, failed and empty states. Data that is there stays up, under a notice if it could not be renewed. */
export function QueryView<Data>({query, failed, empty, waiting, children}: QueryViewProps<Data>) {
  const {data, isError, isFetching, refetch} = query;
  const hasData = data !== undefined;
  const noteMovement = useNoteMovement();
  useLayoutEffect(noteMovement, [noteMovement, hasData]);

  const isEmpty = data === null || (Array.isArray(data) && data.length === 0);
  const failure = isError && (
    <FallOut
      customHeading={failed?.title}
      body={failed?.body}
      button={failed?.button}
      icon={failed?.icon}
      isFetching={isFetching}
      refetch={refetch}
    />
  );

  if (!hasData) return failure || (waiting ?? <Loader />);
  if (data === null || (isEmpty && empty !== undefined)) return failure || empty;
  return (
    <>
      {failure}
      {children(data)}
    </>
  );
}

function Loader() {
  return (
    <View style={styles.loader}>
      <ZolvaLoadingIndicator align="center" />
    </View>
  );
}

const styles = StyleSheet.create({loader: {padding: 4 * ZolvaConst.baseContainerSpacing}});
