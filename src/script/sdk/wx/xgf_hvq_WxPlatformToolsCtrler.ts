import { PageTools } from '../PageTools.ts';
import { runtime } from './runtime.ts';

export class WxPlatformToolsCtrler extends PageTools {
  override setClipboardData(data: string): void {
    runtime('setClipboardData').setClipboardData?.({
      data,
      success: () => console.log('文本复制'),
      fail: (error) => console.warn('[setClipboardData]', error),
    });
  }

  showKefu(): void {
    runtime('openCustomerServiceConversation').openCustomerServiceConversation?.({});
  }

  showImage(image: string): void {
    runtime('previewImage').previewImage?.({ urls: [image] });
  }

  jumpApp(appId: string, _image?: string, path?: string): void {
    runtime('navigateToMiniProgram').navigateToMiniProgram?.({
      appId,
      path,
      fail: (error) => console.warn('[jumpApp]', error),
    });
  }
}
