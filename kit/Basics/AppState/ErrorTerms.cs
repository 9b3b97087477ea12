using System.Collections;

namespace Kelmo;

/// <summary>Error keys with the terms of their messages. A key without a row gets the first row's term.</summary>
public sealed class ErrorTerms : IEnumerable<KeyValuePair<string, string>>
{
    readonly List<KeyValuePair<string, string>> rows = [];

    public int Count => rows.Count;

    public string this[string key] => rows.FirstOrDefault(row => row.Key == key, rows[0]).Value;

    internal void Add(string key, string term) => rows.Add(new(key, term));

    public IEnumerator<KeyValuePair<string, string>> GetEnumerator() => rows.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
