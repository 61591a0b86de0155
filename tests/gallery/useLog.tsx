import { useState } from 'react';
import { Text } from '@/framework/ui/components';

/** What has happened so far, where a test can read it. */
export const useLog = () => {
  const [entries, setEntries] = useState<string[]>([]);
  const log = (entry: string) => setEntries((earlier) => [...earlier, entry]);
  return [log, <Text key="log" role="log" numberOfLines={1}>{`Log: ${entries.join(', ')}`}</Text>] as const;
};
