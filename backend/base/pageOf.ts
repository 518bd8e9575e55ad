const ON_A_PAGE = 10;

/** One page of a list, as the app asks for long ones. The first is page 1. */
export function pageOf<T>(rows: T[], asked: string | undefined, size = ON_A_PAGE) {
  const currentPage = Math.max(1, Math.floor(Number(asked)) || 1);
  const start = (currentPage - 1) * size;
  return {
    data: rows.slice(start, start + size),
    total: rows.length,
    currentPage,
    lastPage: Math.max(1, Math.ceil(rows.length / size)),
  };
}
