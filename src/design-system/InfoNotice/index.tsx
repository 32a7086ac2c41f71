/*
 * Wraps a ZolvaAlert of one fixed look in a container, so that callers supply only the words; it
 * has no close icon and no action, and stays until its owner stops drawing it.
 */
import {useInfoBlue} from '../theme/useInfoBlue';
import {ZolvaAlert} from '../ZolvaAlert';
import {ZolvaContainer} from '../ZolvaContainer';

/** Says why a good answer leaves nothing to choose from. */
export function InfoNotice({title, body}: {title: string; body?: string}) {
  const blue = useInfoBlue();
  return (
    <ZolvaContainer>
      <ZolvaAlert
        title={title}
        body={body}
        boldTitle
        customTitleSize={16}
        align="left"
        variant="solid"
        theme="opaque"
        icon="Info"
        customIconSize={30}
        customIconColor={blue}
        closeIcon={false}
        shadow={false}
        padding={false}
        spacing={8}
      />
    </ZolvaContainer>
  );
}
