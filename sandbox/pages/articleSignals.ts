/** Under the web server's address. Going there asks the app for its picture viewer. */
export const PICTURE_LINK_PATH = '/pictures';

/** A browser cannot stop a frame's navigation, nor always run a script in it, so the page posts both signals itself. */
export const ARTICLE_SIGNALS = `<script>
  new ResizeObserver(() => {
    parent.postMessage(JSON.stringify({ type: 'setHeight', height: document.body.scrollHeight }), '*');
  }).observe(document.body);
  [...document.images].forEach((image, currentIndex, images) => {
    const request = encodeURI(JSON.stringify({ urls: images.map(({ src }) => src), currentIndex }));
    const load = new URL(image.src).origin + '/web${PICTURE_LINK_PATH}/' + request;
    image.onclick = () => parent.postMessage({ load }, '*');
  });
</script>`;
