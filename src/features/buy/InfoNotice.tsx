import {ZolvaAlert} from '@/design-system/ZolvaAlert';
import {ZolvaContainer} from '@/design-system/ZolvaContainer';
import {zolvaTokens} from '@/design-tokens/tokens';

/** Says why a good answer leaves nothing to choose from. */
export function InfoNotice({title, body}: {title: string; body?: string}) {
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
        customIconColor={zolvaTokens.zolvaBaseOptionsColourNavy}
        closeIcon={false}
        shadow={false}
        padding={false}
        spacing={8}
      />
    </ZolvaContainer>
  );
}
