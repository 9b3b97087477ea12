namespace Kelmo.Games.JesusAndaSobreAsAguas2;

/// <summary>Who glides to and fro over the sea: Jesus, frightened waves, a dolphin. Whoever the moon shines on grows a little.</summary>
sealed class Card : SceneObject
{
    public const string FishImage = "Fish Image";

    const float High = 700;

    static readonly AudioClip calls = Sounds.Effect("right"), frightens = Sounds.Effect("boing"), bubbles = Sounds.Effect("bubbles");

    /// <param name="wide">So wide it counts as hit.</param>
    Card(string name, SceneObject look, float wide, AudioClip sound, float x, float speed, bool comesLater, int rank)
        : base(name, at: (x, 0), active: !comesLater)
    {
        (Look, Speed, Rank, IsFarOff) = (look, speed, rank, comesLater);
        Add(look);
        Add(new BoxCollider(new Vector2(wide, High)));
        Add(new AudioSource { Clip = sound, Loop = false });
    }

    /// <summary>Its feet are at 0.</summary>
    public SceneObject Look { get; }

    /// <summary>Units a second, to the right.</summary>
    public float Speed { get; }

    /// <summary>Who has more stands in front of the others.</summary>
    public int Rank { get; }

    /// <summary>Nothing ever hides him.</summary>
    public static Card OfJesus(float x, float speed) =>
        new(JAA2_GameController.JesusImage,
            new SceneObject("Look", scale: JesusComesNearer.Largest) { new FigureView(Cast.Jesus, Gesture.Welcome) { FacesLeft = true } },
            216, calls, x, speed, comesLater: false, rank: 6);

    /// <summary>Only plays.</summary>
    public static Card OfFish(float x, float speed) =>
        new(FishImage, new Prop(Animals.Dolphin.Standing, at: (0, 10), scale: 1.1f), 136, bubbles, x, speed, comesLater: true, rank: 5);

    public static Card OfFright(int number, float x, float speed, bool comesLater = false) =>
        new(JAA2_GameController.ScaredImage, new Prop(Pictures.Frights[number]), 160, frightens, x, speed, comesLater, rank: 1 + number);
}
