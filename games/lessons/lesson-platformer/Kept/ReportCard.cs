using System.Buffers.Binary;

/// <summary>
/// The answers of all 52 lessons, ten for each: 1 is right; 0 is wrong, or not asked yet. They are kept in a file whose form older editions of
/// this game know: a record of 68 bytes for each lesson, each a complete stream of the binary object format with an array of ten integers.
/// </summary>
public sealed class ReportCard : Component
{
    public const string FileName = "bt_report_card.data";

    const int Lessons = 52, Answers = 10, Record = 68, First = 27;

    /// <summary>What stands before and after the ten numbers of each record.</summary>
    static readonly byte[] head = [0, 1, 0, 0, 0, 255, 255, 255, 255, 1, 0, 0, 0, 0, 0, 0, 0, 15, 1, 0, 0, 0, Answers, 0, 0, 0, 8];

    const byte End = 11;

    static readonly PerRun<ReportCard?> first = new();

    readonly int[][] all = [.. Enumerable.Range(0, Lessons).Select(_ => new int[Answers])];

    /// <summary>Lessons that were answered here. A second running program may have stored others meanwhile.</summary>
    readonly HashSet<int> mine = [];

    /// <summary>A file is there that can't be read, or not be moved away. Writing would lose what it holds.</summary>
    bool isBarred;

    public static ReportCard? instance => first.Value.Alive() ? first.Value : null;

    /// <summary>Nothing while a test or a tour runs: then answers last as long as the lesson.</summary>
    static string? Place => UserFiles.Folder is string folder ? Path.Combine(folder, FileName) : null;

    /// <returns>The answers of lesson 1 to 52, or nothing.</returns>
    public int[]? GetCurrentClass(int lesson) => all.ElementAtOrDefault(lesson - 1);

    /// <summary>Written at once: a child may close the program at any moment.</summary>
    public void Keep(int lesson, int question, bool isRight)
    {
        if (GetCurrentClass(lesson) is not int[] answers || question >= answers.Length) return;
        using IDisposable? turn = Place is string path && !isBarred ? UserFiles.TakeTurn(path) : null;
        if (turn is not null && File.Exists(Place)) Load();
        mine.Add(lesson - 1);
        answers[question] = isRight ? 1 : 0;
        Save();
    }

    public void Save()
    {
        if (Place is string path && !isBarred) UserFiles.Write(path, Pack(all));
    }

    public void Load()
    {
        if (Place is not string path) return;
        if (!File.Exists(path))
        {
            World.Current.Log.Write("WARNING: No saved data found.");
            return;
        }
        try
        {
            if (Unpack(File.ReadAllBytes(path)) is int[][] found)
            {
                for (int i = 0; i < Lessons; i++)
                    if (!mine.Contains(i)) found[i].CopyTo(all[i], 0);
            }
            else
            {
                World.Current.Log.Warn($"{path} is damaged. It is kept aside, and the report card begins anew.");
                isBarred = !UserFiles.KeepAside(path);
            }
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            isBarred = true;
            World.Current.Log.Warn($"The report card can't be read, so answers last only until the lesson ends: {fault.Message}");
        }
    }

    public static byte[] Pack(int[][] lessons)
    {
        byte[] file = new byte[lessons.Length * Record];
        for (int lesson = 0; lesson < lessons.Length; lesson++)
        {
            Span<byte> record = file.AsSpan(lesson * Record, Record);
            head.CopyTo(record);
            for (int i = 0; i < Answers; i++) BinaryPrimitives.WriteInt32LittleEndian(record[(First + 4 * i)..], lessons[lesson][i]);
            record[^1] = End;
        }
        return file;
    }

    /// <returns>Nothing if the file is damaged.</returns>
    public static int[][]? Unpack(ReadOnlySpan<byte> file)
    {
        if (file.Length != Lessons * Record) return null;
        var lessons = new int[Lessons][];
        for (int lesson = 0; lesson < Lessons; lesson++)
        {
            ReadOnlySpan<byte> record = file.Slice(lesson * Record, Record);
            if (!record.StartsWith(head) || record[^1] != End) return null;
            lessons[lesson] = new int[Answers];
            for (int i = 0; i < Answers; i++) lessons[lesson][i] = BinaryPrimitives.ReadInt32LittleEndian(record[(First + 4 * i)..]);
        }
        return lessons;
    }

    protected override void OnCreated()
    {
        if (instance is null) first.Value = this;
        Load();
    }
}
