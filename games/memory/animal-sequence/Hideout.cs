namespace Kelmo.Games.VIdazera3;

/// <summary>A bush behind which an animal crouches. One still sees who it is: where everybody stands needn't be remembered, only the order.</summary>
sealed class Hideout : SceneObject
{
    const float HeadSize = 132, Peeps = 106;

    static readonly Picture bush = Pen.Draw(pen => pen.At(0, 0, 1.12f, () => Things.Bush(pen, Mix(Olive, Meadow, 0.45f))));

    public Hideout(Animal animal) : base("Hideout")
    {
        Add(new SceneObject("Head", at: (0, Peeps)) { new HeadView(animal, HeadSize) });
        Add(new Prop(bush));
    }
}
