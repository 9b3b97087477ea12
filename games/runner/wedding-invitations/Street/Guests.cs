namespace Kelmo.Games.Casamento1;

/// <summary>Whoever has an invitation comes out of the door and dances along behind Kiro.</summary>
sealed class Guests(SceneObject kiro) : Component
{
    const int Most = 3;
    const float Apart = 130, Aside = 80, Behind = 150, Runs = 2.2f, Reads = 0.5f, Small = 0.9f, Large = 1.15f;

    /// <summary>Hops with raised arms, a foot forward and a foot back.</summary>
    public static readonly Gesture Dancing = new(0.56f, 4, (t, _) => Dance(t), Loop: true) { Mood = Mood.Laugh, EmptyHands = true };

    /// <summary>Painted with the dancers, when the street is open.</summary>
    readonly Picture[] afterHits = [.. Windows.Guests.Concat(Windows.Tricksters).SelectMany(it => new[] { it.AfterHit, it.Empty }).OfType<Picture>()];

    readonly Dictionary<Figure, Template> all = Windows.Guests.ToDictionary(
        guest => guest.Guest!,
        guest => new Template(() => new Person(guest.Guest!, gesture: Dancing, scale: Large, facesLeft: false, name: "Guest")));
    readonly List<SceneObject> parade = [];

    protected override void OnCreated() => PBC1_GameManager.Instance.Dispatcher.Subscribe<OnWindowHit>(hit =>
    {
        if (hit is { Correct: true, Window: { } window }) window.Object.Later(Reads, () => Invite(window));
    });

    protected override void OnFrame()
    {
        for (int i = parade.Count - 1; i >= 0; i--)
        {
            SceneObject guest = parade[i];
            float place = kiro.X - Behind - Apart * i, pace = Runs * kiro.Find<PBC1_KiroController>()!.m_currentSpeed * Street.Unit;
            if (guest.X < place) guest.X = MathF.Min(place, guest.X + pace * Time.Delta);
            if (guest.X > Camera.Position.X - Camera.ScreenSize.X) continue;
            parade.RemoveAt(i);
            guest.Destroy();
        }
    }

    void Invite(PBC1_WindowSlot window)
    {
        window.Leave();
        PBC1_Building house = window.Object.Parent!.Get<PBC1_Building>();
        float door = house.Object.X + house.Door;
        SceneObject guest = all[window.Settings.Guest!].Copy(Object, new Vector2(door, Street.HouseFoot - 8));
        guest.Scale = new Vector2(Small);
        guest.ScaleTo(new Vector2(Large), 0.5f);
        guest.MoveTo(new Vector2(door + Aside * parade.Count(it => MathF.Abs(it.X - door) < Aside * 1.5f), Street.HouseFoot - 34), 0.5f);
        parade.Insert(0, guest);
        if (parade.Count <= Most) return;
        SceneObject last = parade[^1];
        parade.Remove(last);
        last.Later(6, last.Destroy);                                  // stays behind, and waves the others on
    }

    static Pose Dance(float t)
    {
        var (swing, ahead) = MathF.SinCos(t * MathF.Tau);
        return new Pose(new(-56, -112 - 16 * swing), new(56, -112 + 16 * swing), Bob: -3, Lean: 5 * swing)
        {
            LeftFoot = new(-15 + 10 * ahead, -8 * MathF.Max(0, swing)),
            RightFoot = new(15 + 10 * ahead, -8 * MathF.Max(0, -swing)),
            Shift = new(0, -10 * MathF.Abs(swing)),
        };
    }
}
