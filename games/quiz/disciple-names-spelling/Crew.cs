namespace Kelmo.Games.DiscipulosDeJesus;

/// <summary>Who is in the boat: Jesus with the lantern, the friends whose names are done, and the one who leans over the rail.</summary>
sealed class Crew : SceneObject
{
    const float Aboard = 0.84f, Close = 1.9f, Floor = 128;

    /// <summary>Those at the edges come first, so that the boat fills towards its middle.</summary>
    static readonly float[] seats = [-500, 405, -434, 343, -368, 281, -302, 219, -236, 170, -178];

    readonly SceneObject seated = new("Seated"), atRail = new("At the rail") { new Clip(Shape.Box(-640, -400, 1280, 400 - Pictures.Rail + 20, 0)) };
    readonly SpokenText voice = new();
    readonly Label m_discipuloName = new("", new TextStyle(44, Milk, Weight.Bold) { Width = 420, Lines = 1 });
    readonly Image hands = new();

    FigureView? view;
    int aboard;

    public Crew() : base("Boat")
    {
        Add(seated);
        Add(new Person(Cast.Jesus with { InRight = Held.Lantern, Stance = Pose.Hold }, at: (478, Floor + 14), scale: Aboard * 1.12f, facesLeft: true));
        Add(atRail);
        Add(new Prop(Pictures.Light, at: (30, Pictures.Rail + 20)));
        Add(new Prop(Pictures.Side));
        Add(new SceneObject("Hands", at: (0, Pictures.Rail + 6)) { hands });
        Add(new SceneObject("Name", at: (0, 92)) { m_discipuloName });
        Add(voice);
    }

    GamePieceTip? Now { get; set; }

    /// <summary>He comes to the rail and says who he is. Who leaned there before sits down with the others.</summary>
    public void Call(GamePieceTip friend)
    {
        if (Now is not null) seated.Add(new Person(Now.Figure, at: (seats[aboard], Floor + aboard % 2 * 8), scale: Aboard, name: $"Aboard {++aboard}"));
        Now = friend;
        view?.Object.Destroy();
        view = new FigureView(Leaning(friend.Figure)) { Also = [Gesture.Glad], TalksWhile = () => voice.IsSpeaking };
        atRail.Add(new SceneObject("Friend", at: (0, -32), scale: Close) { view, new Sway(1.5f, 3) });
        hands.Picture = Pictures.Hands(friend.Figure);
        m_discipuloName.Text = friend.Name.Now;
        voice.Text = friend.Hello.Now;
    }

    public void Cheer() => view?.Do(Gesture.Glad);

    /// <summary>Behind the hull that is seen from the water. Who stands further out leans towards the middle.</summary>
    public static SceneObject AtRail(Figure who, float x, float scale, float up = 0) =>
        new Person(Leaning(who), at: (x, RailAt(x) + up - 96 * scale), scale) { Angle = x * 0.012f };

    public static SceneObject HandsOf(Figure who, float x, float scale) => new Prop(Pictures.Hands(who), at: (x, RailAt(x) + 6), scale: scale * 0.55f);

    /// <summary>Both hands are on the rail.</summary>
    static Figure Leaning(Figure who) => who with { InRight = null, InLeft = null, Stance = Pose.Stand };

    static float RailAt(float x) => -117 - 53 * (x / 700) * (x / 700);
}
