namespace Kelmo.Games.JesusAndaSobreAsAguas2;

/// <summary>A picture that slides on the strip.</summary>
sealed class Card : SceneObject
{
    public const string FishImage = "Fish Image";

    static readonly AudioClip calls = Sounds.Effect("right"), frightens = Sounds.Effect("boing"), bubbles = Sounds.Effect("bubbles");

    Card(string name, Picture picture, AudioClip sound, float x, float speed, bool comesLater, int order) : base(name, at: (x, 0), active: !comesLater, order: order)
    {
        (Speed, IsFarOff) = (speed, comesLater);
        Add(new Image(picture));
        Add(new BoxCollider(new Vector2(picture.Bounds.Width, picture.Bounds.Height)));
        Add(new AudioSource { Clip = sound, Loop = false });
    }

    /// <summary>Units a second, to the right.</summary>
    public float Speed { get; }

    /// <summary>Nothing ever hides him.</summary>
    public static Card OfJesus(float x, float speed) => new(JAA2_GameController.JesusImage, Pictures.JesusCard, calls, x, speed, comesLater: false, order: 6);

    /// <summary>Only plays.</summary>
    public static Card OfFish(float x, float speed) => new(FishImage, Pictures.FishCard, bubbles, x, speed, comesLater: true, order: 5);

    public static Card OfFright(int number, float x, float speed, bool comesLater = false) =>
        new(JAA2_GameController.ScaredImage, Pictures.ScaredCards[number], frightens, x, speed, comesLater, order: 1 + number);
}
