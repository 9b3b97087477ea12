using Engine.Physics;

namespace Kelmo.Games.Generics;

/// <summary>
/// What one lane runner looks like. Somebody gallops through three lanes; the child taps the lane to ride in, away from what
/// lies there, towards the five letters of a name. All three games of this kind have the same rules, which stand beside this file.
/// <code>
/// static readonly LaneRun run = new() { Rider = new Rider(Animals.Donkey, Cast.Kiro), Land = Vistas.Night, Ground = ..., Dangers = [...], ... };
/// { "Game", scene => run.BuildGame(scene, new BB1_NascimentoGameManager(), new BB1_NascimentoPlayer()) }
/// </code>
/// Ten units are the height of the screen.
/// </summary>
public sealed class LaneRun
{
    /// <summary>One of the art kit's units.</summary>
    public const float Pixel = 1 / 72f;

    /// <summary>Units a second.</summary>
    public const float Speed = 6;

    /// <summary>Where things come into sight.</summary>
    internal const float Edge = 10.2f;

    /// <summary>The ground of each lane, the farthest first.</summary>
    internal static readonly float[] Feet = [-1.25f, -2.75f, -4.25f];

    /// <summary>Between the middle of two lanes.</summary>
    internal const float Breadth = 1.5f;

    /// <summary>What stands in a lane is drawn over all in the lanes behind it.</summary>
    internal const int LayersOfLane = 10;

    /// <summary>For something that stands between the lanes: in front of what is behind it.</summary>
    public static int OrderAt(float y) => (int)MathF.Round((Feet[0] - y) / Breadth * LayersOfLane) + 2;

    /// <summary>So high they float over their place in the lane.</summary>
    internal const float StarHeight = 62, LetterHeight = 84;

    const float LetterScale = 1.3f;

    static readonly Picture star = Pen.Draw(pen => Ui.DrawStar(pen, 34));

    /// <summary>Lies on the lane that the child is to try.</summary>
    internal static readonly Picture Lit = Pen.Draw(pen =>
    {
        SKPath lane = Shape.Box(0, -38, 1400, 76, 38);
        pen.Mark(lane, Clear(Sun, 0.4f));
        pen.Stroke(lane, Clear(Sun, 0.9f), 7);
    });

    /// <summary>Looks to the right.</summary>
    public required Living Rider { get; init; }

    /// <summary>Of the rider, in the screen's units: a third of its height.</summary>
    public float RiderHeight { get; init; } = 240;

    /// <summary>Where the rider stays on the screen. Whoever has somebody behind him needs more room there.</summary>
    public float RiderX { get; init; } = -5.4f;

    /// <summary>Where a lost heart shows, seen from the rider's place: beside the face, never on it.</summary>
    public Vector2 LostHeartAt { get; init; } = new(0, 3.6f);

    /// <summary>How the rider is seen in play, if a <see cref="LivingView"/> doesn't do: one whose steps are counted, for instance.</summary>
    public Func<Visual>? RiderView { get; init; }

    public required Vista Land { get; init; }

    /// <summary>A strip of <see cref="LaneGround"/>.</summary>
    public required Picture Ground { get; init; }

    /// <summary>Stand at 0 and are about 144 high, a fifth of the screen.</summary>
    public required Picture[] Dangers { get; init; }

    /// <summary>A letter of the name, about as large as a tile, around 0.</summary>
    public Action<Pen, string> Letter { get; init; } = (pen, letter) => Things.LetterCloth(pen, letter, Denim);

    /// <summary>A letter in the name at the upper edge, where it is small; left out, it looks as in the lanes.</summary>
    public Action<Pen, string>? SmallLetter { get; init; }

    public required AudioClip Music { get; init; }

    /// <summary>What the panel of a lost game shows beside the reason; a background comes first.</summary>
    public Func<SceneObject[]> Sad { get; init; } = () => [];

    /// <summary>Anything else that belongs to the land: dust in the wind, a star that goes ahead. It rides along.</summary>
    public Func<SceneObject[]> Companions { get; init; } = () => [];

    /// <summary>The way to the last screen, with the stars that were caught.</summary>
    public Action<float> Won { get; init; } = score => CongratulationsController.Show(score);

    /// <summary>Counts the stars for a last screen that asks for it.</summary>
    public Func<LaneStarCounter>? Counter { get; init; }

    public void BuildGame(Scene scene, LaneManager manager, LanePlayer player)
    {
        Camera.HalfHeight = 5;
        SceneObject things = new("Things");
        LaneController[] lanes = [.. Feet.Select((_, i) => new LaneController(i) { Pressed = player.OnPressed, HandX = RiderX + 2.3f })];
        string name = Texts.Get("lane-name");
        Picture[] letters = [.. name.Select(letter => Pen.Draw(pen => Letter(pen, $"{letter}")))];
        var hud = new LaneHud(SmallLetter is null ? letters : [.. name.Select(letter => Pen.Draw(pen => SmallLetter(pen, $"{letter}")))], manager.OnPause);
        player.Begin(manager, lanes[1], LostHeartAt);
        manager.Begin(this, player, hud, things, lanes, [.. letters.Select((look, i) => Collectable(look, i + 1, manager))]);

        scene.Add(
            new Panorama(Land, Pixel),
            new SceneObject("Ground", scale: Pixel, order: -900)
            {
                new EndlessRow(Ground.Size.X - 2 * Art.Land.Overlap),
                new Prop(Ground), new Prop(Ground, at: (Ground.Size.X - 2 * Art.Land.Overlap, 0)),
            },
            things,
            new SceneObject("Ride")
            {
                new Ride(() => manager.Speed) { Along = things },
                lanes.Select(lane => Place(lane, Collectable(null, 0, manager), things, manager)),
                Hero(player, manager),
                new SceneObject("Help", scale: Pixel, order: 100) { Help(lanes) },
                Companions(),
            },
            new SceneObject("Game") { manager, new BackgroundMusic(Music) },
            hud);
        if (Counter is not null) scene.Add(new SceneObject("Star counter") { Counter() });
    }

    /// <summary>Lies over the game as long as the child is told how it goes.</summary>
    public void BuildTutorial(Scene scene, LaneTutorial tutorial)
    {
        var page = new TutorialPage(Texts.Get("lane-find"), tutorial.LeaveFirstPage, say: null,
            LaneLesson.Take(this, Floating(0), -196), LaneLesson.Dodge(this, 196));
        AutoType typing = page.Find<AutoType>()!;
        typing.Object.Remove(typing);                                 // no letter would come while the game stands still
        tutorial.TutorialImages = [page, Try("lane-try-up", lane: 0, isUp: true), Try("lane-try-down", lane: Feet.Length - 1, isUp: false)];
        scene.Add(new Canvas("Tutorial") { tutorial, tutorial.TutorialImages });
    }

    /// <summary>A lane is lit, and a hand taps the letter in it.</summary>
    SceneObject Try(string words, int lane, bool isUp)
    {
        var sign = new SpokenSign();
        float foot = Feet[lane] / Pixel;
        Vector2 hand = LaneController.HandAt(MathF.Max(0.5f, RiderX + 4.4f), Feet[lane]) / Pixel;
        return new SceneObject("Try", active: false)
        {
            new Prop(Lit, at: (RiderX / Pixel + 110, foot)), new Prop(Floating(lane), at: (hand.X - 40, foot)),
            new SceneObject("Way", at: (RiderX / Pixel + 150, foot + 20)) { new PointingArrow(isUp ? 180 : 0) },
            sign, new WhenShown(() => sign.Show(Texts.Get(words))), TopRow.Home(),
            new SceneObject("Hand", at: hand) { new SceneObject("Finger") { new PointingHand(default(Vector2)) } },
        };
    }

    Picture Floating(int place)
    {
        string letter = $"{Texts.Get("lane-name")[place]}";           // painted on another thread, which knows no texts
        return Afloat(Pen.Draw(pen => Letter(pen, letter)));
    }

    SceneObject Hero(LanePlayer player, LaneManager manager) => new("Rider", at: (RiderX, player.Lane.Foot), tag: "Player")
    {
        player, new BoxCollider(new Vector2(1.3f, 0.5f)) { IsSolid = false },
        new SoundWhile(Sounds.Effect("gallop"), () => manager.State == LaneManager.GameState.Running) { Volume = 0.5f },
        new SceneObject("Dust", at: (-0.4f, 0.08f), scale: Pixel) { player.dustParticles },
        new SceneObject("Look", scale: RiderHeight / Rider.Standing.Bounds.Height * Pixel) { RiderView?.Invoke() ?? new LivingView(Rider) },
    };

    static SceneObject Place(LaneController lane, Template star, SceneObject things, LaneManager manager) => new($"Lane {lane.Number}", at: (0, lane.Foot))
    {
        lane,
        lane.Area(),
        new SceneObject("Ahead", at: (Edge, 0))
        {
            (lane.Stars = new Oncoming(star)
            {
                Along = things, From = 0.5f, To = 2, First = 0, Runs = () => manager.State == LaneManager.GameState.Running, Came = lane.Take,
            }),
        },
    };

    static PressHere Help(LaneController[] lanes)
    {
        var hand = new PressHere(notices: 0.8f);
        foreach (LaneController lane in lanes) hand.Add(lane.Here, () => LaneLookout.Next() == lane);
        return hand;
    }

    /// <summary>Hops over its shadow, so that one sees in which lane it is. What lies on a danger goes.</summary>
    static Template Collectable(Picture? letter, int type, LaneManager manager)
    {
        (Picture look, float height) = letter is null ? (star, StarHeight) : (InRays(letter), LetterHeight);
        Picture shadow = ShadowBelow(height);
        return new Template(() =>
        {
            var it = new LaneCollectable(type);
            return new SceneObject(type == 0 ? "Star" : "Letter")
            {
                it, new BoxCollider(new Vector2(0.9f, type == 0 ? 0.8f : 0.5f)) { IsSolid = false },
                new WhenTouched(() => manager.OnCollectCollectable(it)) { Goes = true },
                new WhenTouched { Tag = LaneObstacle.Tag, Goes = true },
                new SceneObject("Look", scale: Pixel) { new Prop(shadow), new SceneObject("Afloat", at: (0, height)) { new Bounces(), new Image(look) } },
            };
        });
    }

    /// <summary>In golden rays: nobody takes it for something to keep away from.</summary>
    static Picture InRays(Picture letter) => Pen.Draw(pen =>
    {
        pen.Mark(Shape.Oval(0, 0, 104, 104), Pal.Glow(0.3f));
        pen.Mark(Shape.Star(0, 0, 104, 0.72f, 12, 0.04f), Clear(Sun, 0.85f));
        pen.At(0, 0, LetterScale, () => letter.Draw(pen.Canvas));
    });

    /// <summary>A letter in its rays, floating over its shadow: for a page that explains it.</summary>
    static Picture Afloat(Picture letter) => Pen.Draw(pen =>
    {
        ShadowBelow(LetterHeight).Draw(pen.Canvas);
        pen.At(0, -LetterHeight, 1, () => InRays(letter).Draw(pen.Canvas));
    });

    static Picture ShadowBelow(float height) => Pen.Draw(pen => pen.Shadow(0, 0, height * 0.5f));

    /// <summary>Where the sign hangs over something that stands at 0.</summary>
    internal static float SignHeight(Picture danger) => -danger.Bounds.Top + 34;
}
