/** Loads an external script into the page, such as a platform's sign-in SDK. */
export const ScriptLoader = {
  loadScript(url: string, attributes: Record<string, string> = {}): Promise<Event> {
    return new Promise((resolve, reject) => {
      const script = document.createElement('script');
      for (const [name, value] of Object.entries(attributes)) script.setAttribute(name, value);
      script.async = true;
      script.addEventListener('load', resolve);
      script.addEventListener('error', reject);
      script.src = url;
      document.body.append(script);
    });
  },
};
