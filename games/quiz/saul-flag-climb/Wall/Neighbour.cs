namespace Kelmo.Games.HistoriaSauloJesus1;

/// <summary>Somebody of Damascus at a window with flowers, who waves when a flag is planted.</summary>
sealed class Neighbour : SceneObject
{
    readonly Person person;

    public Neighbour(Figure who, Place at) : base("Neighbour", at, scale: 0.8f * Wall.Pixel, order: -2)
    {
        person = new Person(who, at: (0, -150), scale: 1.05f, also: [Gesture.Wave]) { IsFarOff = true };
        Add(new SceneObject("Inside") { new Clip(Pictures.Window), new Prop(Pictures.Room), person });
        Add(new Prop(Pictures.Frame));
    }

    public void Wave() => person.View.Do(Gesture.Wave);
}
