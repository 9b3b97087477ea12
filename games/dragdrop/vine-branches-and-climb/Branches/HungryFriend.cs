namespace Kelmo.Games.Videira1.Game1;

/// <summary>Leans out of a window of the tower, and gets the grapes of the vine that has all its branches again.</summary>
sealed class HungryFriend : SceneObject
{
    const float FlySeconds = 0.5f;

    static readonly Figure[] friends = [Cast.Grandmother, Cast.Peter, Cast.Children[1], Cast.John];

    readonly Person friend;
    readonly SceneObject grapes = new Prop(Pictures.Grapes, at: (0, -118), scale: 0.75f, name: "Gift", active: false);

    public HungryFriend(int number, Vector2 at) : base("Friend", at)
    {
        friend = new Person(friends[number % friends.Length], at: (0, -190), scale: 1.6f, Gesture.Wave, also: [Gesture.Cheer]);
        Add([new SceneWindow(230, 220, new Prop(Pictures.Room), friend), grapes]);
    }

    public void Feed(Vector2 from)
    {
        grapes.Active = true;
        Vector2 to = grapes.WorldPosition;
        grapes.Animate(FlySeconds, part => grapes.WorldPosition = Vector2.Lerp(from, to, part), Ease.InOutQuad).Then(() => friend.View.Do(Gesture.Cheer));
    }
}
