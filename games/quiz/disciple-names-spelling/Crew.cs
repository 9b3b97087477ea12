namespace Kelmo.Games.DiscipulosDeJesus;

/// <summary>Who is in the boat: Jesus, the friends whose names are done, and the one who leans over the rail above his name.</summary>
sealed class Crew : SceneObject
{
    const float Aboard = 1.12f, Close = 1.75f, JesusAt = 280;

    /// <summary>Those at the edges come first, so that the boat fills towards its middle; the last ones sit behind, and look out between the others.</summary>
    static readonly float[] seats = [-580, 572, -499, 488, -418, 404, -337, -256, -459, 446, -378];

    const int InFront = 8;

    readonly SceneObject seated = new("Seated"), atRail = new("At the rail");
    readonly SpokenText voice = new();
    readonly Label m_discipuloName = new("", new TextStyle(38, Cocoa, Weight.Bold) { Width = 226, Lines = 1 });
    readonly Image hands = new();

    FigureView? view;
    int aboard;

    public Crew() : base("Boat")
    {
        Add(seated);
        Add(new Person(Cast.Jesus with { InRight = null }, at: (JesusAt, SeatAt(JesusAt)), scale: Aboard * 1.14f, Gesture.Wave, facesLeft: true));
        Add(atRail);
        Add(new Prop(Pictures.Side));
        Add(new SceneObject("Hands", at: (0, Pictures.Rail - 4)) { hands });
        Add(new SceneObject("Name", at: (0, 14)) { new Prop(Pictures.Plate), new SceneObject("Written") { m_discipuloName } });
        Add(voice);
    }

    GamePieceTip? Now { get; set; }

    /// <summary>He comes to the rail and says who he is. Who leaned there before sits down with the others.</summary>
    public void Call(GamePieceTip friend)
    {
        if (Now is not null)
        {
            bool isBehind = aboard >= InFront;
            float y = SeatAt(seats[aboard]) + (isBehind ? 74 : 0) + 150 * (1 - Now.Figure.Size);
            var friendBefore = new Person(Now.Figure, at: (seats[aboard], y), scale: Aboard, name: $"Aboard {++aboard}");
            seated.Add(friendBefore);
            if (isBehind) friendBefore.Index = 0;
        }
        Now = friend;
        view?.Object.Destroy();
        view = new FigureView(Leaning(friend.Figure)) { Also = [Gesture.Glad], TalksWhile = () => voice.IsSpeaking };
        atRail.Add(new SceneObject("Friend", at: (0, Pictures.Rail - 150), scale: Close) { view, new Sway(1.5f, 3) });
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

    /// <summary>For the feet of somebody who is seen from his breast up.</summary>
    static float SeatAt(float x) => Pictures.Rail - 106 + 60 * (x / 640) * (x / 640);

    static float RailAt(float x) => -117 - 53 * (x / 700) * (x / 700);
}
