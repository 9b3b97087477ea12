namespace Kelmo.Games.PauloESilaoNaPrisao2;

/// <summary>
/// The wall with the open cells behind the boxes. In one of them Paul and Silas sing; for each letter that is found one more
/// prisoner joins in.
/// </summary>
public sealed class Cells : Component
{
    const float Width = 330, StepWide = 72, PerSecond = 5, PersonSize = 0.74f;

    /// <summary>Who has come so far to the left comes again from the right.</summary>
    const float LeftEnd = -820;

    /// <summary>Sitting there, and with the whole heart.</summary>
    public static readonly Gesture Sings = Gesture.Sit with { Mood = Mood.Laugh };

    /// <summary>So many cells are on the screen at first.</summary>
    const int Seen = 4;

    readonly float first;
    readonly SceneObject[] cells, silent, singing;
    float way, shown;

    /// <param name="hasBreach">Whether the wall has fallen down somewhere.</param>
    /// <param name="first">Where the first one lies before any jump.</param>
    public Cells(bool hasBreach = true, float first = -Width)
    {
        this.first = first;
        silent = [.. Inmates.Others.Select(it => new SceneObject("Silent", scale: PersonSize) { new FigureView(it, Gesture.Sit) })];
        singing = [.. Inmates.Others.Select(it => new SceneObject("Singing", active: false) { Light(), Singer(it, 0), Notes(at: (0, 110)) })];
        SceneObject[] others = [.. silent.Select((it, i) => Cell(it, singing[i]))];
        SceneObject friends = Cell(Light(), Singer(Inmates.Friends.First, -48), Singer(Inmates.Friends.Second, 44), Notes(at: (0, 110)));
        cells = hasBreach ? [friends, others[0], new SceneObject("Breach") { new Image(Pictures.Breach) }, .. others[1..]] : [friends, .. others];
        foreach (SceneObject later in singing.Concat(cells.Skip(Seen))) later.IsFarOff = true;
    }

    /// <summary>One step to the left, with each jump.</summary>
    public void Step() => way += StepWide;

    /// <summary>So many sing along.</summary>
    public void Sing(int count)
    {
        for (int i = 0; i < Math.Min(count, singing.Length); i++)
        {
            silent[i].Active = false;
            singing[i].Active = true;
            singing[i].IsFarOff = false;
        }
    }

    protected override void OnCreated()
    {
        Object.Add(cells);
        Place();
    }

    protected override void OnFrame()
    {
        shown = Smooth.Approach(shown, way, PerSecond);
        Place();
    }

    void Place()
    {
        float all = Width * cells.Length;
        for (int i = 0; i < cells.Length; i++)
        {
            float x = (first + i * Width - shown - LeftEnd) % all;
            cells[i].X = (x < 0 ? x + all : x) + LeftEnd;
        }
    }

    static SceneObject Cell(params SceneObject[] inside) => new("Cell")
    {
        new Image(Pictures.Cell),
        new SceneObject("Inside", at: (-20, 6)) { inside },
        new Prop(Pictures.CellDoor, at: (66, 0), name: "Door") { new Flaps() },
        new Prop(Pictures.Chain, at: (-140, 150), name: "Chain") { new Sway(7, 2.3f) },
    };

    static SceneObject Light() => new Prop(Pictures.CellLight, name: "Light");

    static SceneObject Singer(Figure figure, float x) => new("Singer", at: (x, 0), scale: PersonSize) { new FigureView(figure, Sings) };

    public static SceneObject Notes(Place at) => new("Notes", at)
    {
        new Particles(Pictures.Note, Pictures.OtherNote) { Rate = 0.9f, Room = new(90, 10), Speed = 40, Spread = 50, Seconds = 2.2f, IsUnderWay = true },
    };

    /// <summary>An open door that the quake has left half on its hinges.</summary>
    sealed class Flaps : Component
    {
        float time;

        protected override void OnFrame()
        {
            time += Time.Delta;
            Object.Scale = new Vector2(0.62f + 0.16f * MathF.Sin(time * 1.3f + Object.Parent!.X * 0.01f), 1);
        }
    }
}
