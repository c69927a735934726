type Task = (body: { data: unknown }) => Promise<void>;

const tasks = new Map<string, Task>();

export const defineTask = (name: string, task: Task) => void tasks.set(name, task);
export const runTask = (name: string, data: object) => tasks.get(name)?.({ data });
