export function VideoPlayer({ uri }: { uri: string }) {
  return <video src={uri} autoPlay controls playsInline style={FIT} />;
}

const FIT = { position: 'absolute', width: '100%', height: '100%', objectFit: 'contain' } as const;
