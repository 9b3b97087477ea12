namespace Art;

/// <summary>
/// A thing and how many there are of it: "3/10" beside a fish. It jumps with each new one, and has a tick when all are there.
/// <code>
/// fish = new Tally(Pictures.Fish, goal: 10, at: Place.TopLeft(226, 54));
/// fish.Count++;
/// if (fish.IsFull) rounds.End(won);
/// </code>
/// </summary>
public sealed class Tally : SceneObject
{
    const float Height = 56;

    /// <summary>As large is the thing.</summary>
    public const float Sign = 46;

    readonly Label number = new("", Plate.Style);
    readonly SceneObject tick = new Prop(Ui.Right, at: (Width / 2 - 6, 22), scale: 0.6f, name: "Tick", active: false) { new PopIn() };
    readonly string format;
    int count, goal;

    public const float Width = 150;

    /// <param name="goal">0 for what is only counted, such as the coins that are left.</param>
    /// <param name="format">"D2" writes "03/10".</param>
    public Tally(Picture thing, Place at, int goal = 0, string format = "") : base("Tally", at)
    {
        (this.goal, this.format) = (goal, format);
        Add(new Image(Pen.Draw(pen => Wood.Box(pen, Width, Height, Height / 2, Milk, 5, gleam: false))));
        Thing = new Image(Ui.Centred(thing, Sign));
        Add(new SceneObject("Thing", at: (32 - Width / 2, 0)) { Thing });
        Add(new SceneObject("Number", at: (22, 0)) { number });
        Add(tick);
        Write();
    }

    /// <summary>For a game in which another thing is wanted now.</summary>
    public Image Thing { get; }

    public bool IsFull => goal > 0 && count >= goal;

    public int Count
    {
        get => count;
        set
        {
            bool isMore = value > count;
            count = value;
            Write();
            if (isMore && IsActive) this.PunchScale(new Vector2(0.2f), 0.3f);
        }
    }

    /// <summary>How many are wanted. The next level may want another number.</summary>
    public int Goal
    {
        get => goal;
        set
        {
            goal = value;
            Write();
        }
    }

    void Write()
    {
        string now = count.ToString(format);
        number.Text = goal > 0 ? $"{now}/{goal.ToString(format)}" : now;
        tick.Active = IsFull;
    }
}
