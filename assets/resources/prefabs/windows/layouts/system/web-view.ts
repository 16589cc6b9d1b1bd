import { definePrefab, make, node, WebView } from '@quorvane/stage';
import { filling } from '#assets/kit/place';
import { WebViewWindowLayoutComponent } from '#scripts/meta/windows/system/WebViewWindowLayoutComponent';

export default definePrefab(() => {
  const page = make(WebView);
  return node({
    name: 'content',
    components: [filling(), make(WebViewWindowLayoutComponent, { _webView: page })],
    children: [node({ name: 'page', components: [page, filling()] })],
  });
});
