namespace Art;

/// <summary>
/// What is to be found, side by side: pale until it is there, then it comes to life with a jump.
/// <code>
/// var letters = new FoundRow("JESUS".Select(Pictures.Letter), Place.Top(54));
/// letters.Find(2, from: letter.WorldPosition);          // it flies there; or letters.FindNext()
/// </code>
/// </summary>
public sealed class FoundRow : SceneObject
{
    const float Missing = 0.35f, Seconds = 0.7f;

    readonly SceneObject[] things;
    readonly bool[] found;

    /// <param name="apart">From the middle of one to that of the next.</param>
    public FoundRow(IEnumerable<Picture> signs, Place at, float apart = 78) : base("Found", at)
    {
        Picture[] all = [.. signs];
        found = new bool[all.Length];
        things = [.. all.Select((sign, i) => new Prop(sign, at: ((i - (all.Length - 1) / 2f) * apart, 0), name: $"Thing {i}") { Alpha = Missing })];
        Add(things);
    }

    public bool IsWhole => found.All(it => it);

    public bool Has(int number) => found[number];

    /// <summary>The first that is missing.</summary>
    public void FindNext(Vector2? from = null) => Find(Array.IndexOf(found, false), from);

    /// <param name="from">A place in the world from where it flies into the row.</param>
    /// <returns>False if it was there already.</returns>
    public bool Find(int number, Vector2? from = null)
    {
        if (number < 0 || found[number]) return false;
        found[number] = true;
        SceneObject thing = things[number];
        if (from is not Vector2 place)
        {
            Arrive(thing);
            return true;
        }
        SceneObject flying = new Prop(thing.Find<Image>()!.Picture!, scale: Scale.X, order: 10);
        (Parent ?? this).Add(flying);                                 // beside the row, which stays where and as large as it is
        flying.WorldPosition = place;
        flying.MoveTo(thing.WorldPosition, Seconds, Ease.InOutQuad).Then(() =>
        {
            flying.Destroy();
            Arrive(thing);
        });
        return true;
    }

    /// <summary>All are missing again: for another level.</summary>
    public void Clear()
    {
        Array.Clear(found);
        foreach (SceneObject thing in things) thing.Alpha = Missing;
    }

    static void Arrive(SceneObject thing)
    {
        thing.Alpha = 1;
        thing.PunchScale(new Vector2(0.5f), 0.6f, vibrato: 4);
    }
}
