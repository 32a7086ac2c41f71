import {ZolvaAlert} from '@/design-system/ZolvaAlert';

/** Stands in the place of a field or a slider that cannot be offered. */
export function InfoAlert({title, body}: {title: string; body: string}) {
  return (
    <ZolvaAlert
      theme="opaque"
      spacing={12}
      variant="none"
      composition="center"
      align="center"
      shadow={false}
      icon="Info"
      customIconSize={40}
      boldTitle
      customTitleSize={20}
      title={title}
      body={body}
    />
  );
}
