using System.Globalization;
using System.Text;

namespace Kelmo.Desktop;

/// <summary>
/// What the program tells of itself, in the user's folder: for the day on which a family writes that something went wrong.
/// A full book is laid aside, and the one before that thrown away.
/// </summary>
sealed class LogBook : IDisposable
{
    const int Full = 500_000;

    readonly string? path;
    StreamWriter? pages;

    /// <param name="folder">Nothing keeps nothing.</param>
    public LogBook(string? folder)
    {
        if (folder is null) return;
        path = Path.Combine(folder, "kelmo.log");
        Open();
        Write("Begins");
    }

    public void Write(string line)
    {
        try
        {
            pages?.BaseStream.Seek(0, SeekOrigin.End);                // another program may have written meanwhile
            pages?.WriteLine($"{DateTime.Now.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture)} {line}");
            if (pages?.BaseStream.Length > Full) Open();
        }
        catch (IOException) { Dispose(); }                            // a full disk is no reason to stop playing
    }

    public void Dispose()
    {
        try { pages?.Dispose(); }
        catch (IOException) { }
        pages = null;
    }

    /// <summary>Two programs may write into one book, each whole lines.</summary>
    void Open()
    {
        Dispose();
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            if (new FileInfo(path!) is { Exists: true, Length: > Full }) File.Move(path!, Path.ChangeExtension(path!, ".old.log"), overwrite: true);
            pages = new StreamWriter(new FileStream(path!, FileMode.Append, FileAccess.Write, FileShare.ReadWrite | FileShare.Delete), new UTF8Encoding(false)) { AutoFlush = true };
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { }
    }
}
