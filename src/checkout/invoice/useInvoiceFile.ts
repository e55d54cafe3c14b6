import { copyText } from '@/platform/clipboard';
import { showNotice, showToast } from '@/shell/dialogs';
import { usePreviewer } from '@/widgets/hooks/usePreviewer';

/** Shows an issued invoice that is a picture; of any other file it copies the URL. Render `previewer` on the screen. */
export function useInvoiceFile() {
  const { open, previewer } = usePreviewer();
  async function openFile(url?: string | null) {
    if (!url) return showToast({ title: '暂无发票文件', icon: 'fail' });
    if (/(jpg|png|jpeg)$/i.test(url)) return open([url]);
    if (!(await copyText(url, ''))) return;
    const content = '发票文件下载链接已复制到您的粘贴板，可以在任意浏览器访问并下载';
    showNotice(content);
  }
  return { openFile, previewer };
}
