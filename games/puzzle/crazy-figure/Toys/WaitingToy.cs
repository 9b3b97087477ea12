namespace Kelmo.Games.FiguraMaluca;

/// <summary>One of the five whole toys. It stands pale beside the drums until its three blocks have been found; while they are looked for, it is large and shows its colours.</summary>
sealed class WaitingToy : SceneObject
{
    const float Large = 1.2f, InFront = 1.35f, Waiting = 1.06f, Sought = 1.85f;

    /// <summary>In front of the drums, where all five are seen first, and beside them.</summary>
    static readonly Vector2[] second = [.. Enumerable.Range(0, Week.Toys).Select(i => new Vector2((i - 2) * 225, -235))],
        third = [new(-530, -190), new(-385, -250), new(352, -190), new(444, -262), new(536, -190)];

    readonly Image look;
    readonly SceneObject tick = new Prop(Ui.Right, at: (44, 20), scale: 0.8f, name: "Tick", active: false) { new PopIn() };
    readonly int number;

    public WaitingToy(Toy toy, int number) : base("Toy", at: (second[number].X, -700), scale: InFront)
    {
        this.number = number;
        Add(look = new Image(Pictures.OnStand(toy, number)));
        Add(tick);
        Toy = toy;
    }

    public Toy Toy { get; }

    /// <summary>One of its blocks has been stopped: now the child needs to see what belongs to it.</summary>
    public bool IsWanted
    {
        set
        {
            if (field == value) return;
            field = value;
            Order = value ? 1 : 0;
            Paint(value || tick.IsActive);
            this.ScaleTo(value ? Sought : Waiting, 0.25f, Ease.OutBack);
        }
    }

    /// <summary>Shows itself, and goes to its place.</summary>
    public IEnumerator<Wait> Introduce()
    {
        yield return this.SlideTo(second[number], 1, Ease.Linear);
        yield return this.ScaleTo(InFront * Large, 0.2f);
        yield return this.ScaleTo(InFront, 0.2f);
        this.ScaleTo(Waiting, 1, Ease.Linear);
        Paint(false);
        yield return this.SlideTo(third[number], 1, Ease.Linear);
    }

    /// <summary>It has been found, and dances for so long.</summary>
    public Tween Dance(float seconds)
    {
        Paint(true);
        tick.Active = true;
        return this.ShakeAngle(12, seconds, vibrato: 2);
    }

    void Paint(bool isPainted) => Paint(look, isPainted);

    /// <summary>As seen through mist, and still with a trace of their colours: those tell them apart.</summary>
    public static void Paint(Image toy, bool isPainted) => toy.Shift = isPainted ? default : new ColourShift(Saturation: -0.3f, Light: 0.24f);
}
