/**
 * Decides from what a device says of itself which install steps suit it. The order of the checks
 * carries the rule, because browsers name each other: Edge also says Chrome/, and Chrome also says
 * Safari/. A device that matches nothing gets 'other'.
 */
export type InstallPlatform = 'chrome' | 'edge' | 'safari' | 'ios' | 'android' | 'other';

interface Device {
  userAgent?: string;
  platform?: string;
  maxTouchPoints?: number;
}

export function appleMobile({ userAgent = '', platform, maxTouchPoints = 0 }: Device): boolean {
  // An iPad calls itself a Mac, but no Mac has a touch screen.
  return /iPhone|iPad|iPod/.test(userAgent) || (platform === 'MacIntel' && maxTouchPoints > 1);
}

export function detect(device: Device): InstallPlatform {
  const agent = device.userAgent ?? '';
  if (appleMobile(device)) return 'ios';
  if (agent.includes('Android')) return 'android';
  if (agent.includes('Edg/')) return 'edge';
  if (agent.includes('Chrome/') && !agent.includes('OPR/')) return 'chrome';
  if (agent.includes('Mac') && agent.includes('Safari/')) return 'safari';
  return 'other';
}
