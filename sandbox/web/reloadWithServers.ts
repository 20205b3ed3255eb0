const RETRY_MS = 300;

async function waitForServers() {
  while (!(await fetch('/').catch(() => undefined))?.ok)
    await new Promise((resolve) => setTimeout(resolve, RETRY_MS));
}

/**
 * The stand-in servers restart when their code changes. That resets their data and cuts off fast refresh, which never
 * connects again, so the page starts afresh as well.
 */
export function reloadWithServers() {
  const socket = new WebSocket(`ws://${location.host}/message`);
  socket.onopen = () => {
    socket.onclose = () => void waitForServers().then(() => location.reload());
  };
}
