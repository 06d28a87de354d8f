import { Favicon } from '#renderer/kit/favicon.tsx';
import { CloudIcon, MailIcon } from '#renderer/kit/icons.tsx';

interface IntegrationIconProps {
  pluginId: string;
  /** Web site of the plugin, once the catalogue tells it. */
  homepage?: string | undefined;
  isDevMode?: boolean;
  size?: keyof typeof sizes;
}

const sizes = {
  small: { containerClassName: 'size-5 rounded-[5px]', className: 'size-3.5' },
  large: { containerClassName: 'size-8 rounded-md', className: 'size-5' },
};

export function IntegrationIcon({ pluginId, homepage, isDevMode, size = 'small' }: IntegrationIconProps) {
  return (
    <Favicon
      url={homepage}
      isDevMode={isDevMode}
      fallbackIcon={pluginId === 'mail' ? MailIcon : CloudIcon}
      {...sizes[size]}
    />
  );
}
