namespace Kelmo.Games.FiguraMaluca;

/// <summary>One of the three drums or televisions. It shows the same third of one toy after the other, and stops at a tap.</summary>
sealed class Row : SceneObject
{
    const float TurnSeconds = 0.16f, SettledAfter = 0.35f;

    /// <summary>Where the stack of all three begins.</summary>
    const float Top = 296;

    public static readonly string[] Names = ["Head", "Middle", "Feet"];

    readonly SceneObject[] blocks, grounds;
    readonly SceneObject noise;
    readonly Image lamp = new(Pictures.Lamp);
    readonly bool isTelevision;
    double turnedAt = double.MinValue, tappedAt = double.MinValue;

    public Row(int number, IEnumerable<Toy> toys, bool isTelevision) : base(Names[number], at: (0, MiddleOf(number)))
    {
        this.isTelevision = isTelevision;
        float width = Toy.Width, height = Toy.HeightOf(number);
        blocks = [.. toys.Select((toy, i) => new Prop(toy.Blocks[number], name: "Block", active: i == number))];
        foreach (SceneObject block in blocks) block.IsFarOff = !block.IsActive;    // there is time until the first turn
        grounds = [.. Pictures.Grounds[number].Select((ground, i) => new Prop(ground, name: "Ground", active: i == number))];
        Shown = Before = number;
        Add(new Prop((isTelevision ? Pictures.Televisions : Pictures.Drums)[number]));
        Add(new SceneObject("Window") { new Clip(width, height - 4, isTelevision ? 22 : 4), grounds, blocks, (noise = new Prop(Pictures.Noise[number], name: "Noise", active: false)) });
        if (!isTelevision) Add(new Prop(Pictures.Roundness[number]));
        Add(new SceneObject("Lamp", at: (width / 2 + (isTelevision ? 34 : 46), 0)) { lamp });
        Add(new TapArea(width + 150, height));
        Add(new Tap(() =>
        {
            bool isEcho = Time.Now - tappedAt < DoubleTap.Seconds;          // it would let go what the first tap has stopped
            tappedAt = Time.Now;
            if (!isEcho) OnTap?.Invoke();
        }));
    }

    /// <summary>A tap anywhere on it.</summary>
    public Action? OnTap { get; set; }

    public bool IsStopped { get; set; }

    /// <summary>Whose block it shows.</summary>
    public int Shown { get; private set; }

    /// <summary>What it showed before.</summary>
    public int Before { get; private set; }

    /// <summary>The next block is still sliding in.</summary>
    public bool IsTurning => Time.Now - turnedAt < TurnSeconds;

    /// <summary>Long enough for an eye.</summary>
    public bool IsSettled => Time.Now - turnedAt >= SettledAfter;

    public Picture Block => blocks[Shown].Get<Image>().Picture!;

    public Picture Light { set => lamp.Picture = value; }

    /// <summary>The toy has stepped out of it.</summary>
    public bool IsEmpty { set => blocks[Shown].Active = !value; }

    /// <summary>No picture, only snow.</summary>
    public bool IsNoisy { set => noise.Active = value; }

    /// <summary>The drum turns to another block; a television flickers.</summary>
    public void Show(int toy)
    {
        SceneObject before = blocks[Shown], next = blocks[toy];
        (Before, Shown, turnedAt) = (Shown, toy, Time.Now);
        foreach (SceneObject block in blocks) block.Active = block == next;
        foreach (var (i, ground) in grounds.Index()) ground.Active = i == toy;
        if (isTelevision)
        {
            IsNoisy = true;
            this.Later(TurnSeconds / 2, () => IsNoisy = false);
        }
        if (isTelevision || before == next) return;
        next.X = Toy.Width;
        next.SlideTo(Vector2.Zero, TurnSeconds, Ease.OutSine);
    }

    static float MiddleOf(int number) => Top - Enumerable.Range(0, number).Sum(Toy.HeightOf) - Toy.HeightOf(number) / 2 - number * 8;
}
