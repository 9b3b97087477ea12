namespace Kelmo.Games.JesusEnsinaOrar1;

/// <summary>The candle is out. The girl sleeps in the moonlight, and so does everybody who wanted to play, in a row at her bed's foot.</summary>
static class LastPicture
{
    public static void Build(Scene scene) => scene.Add(
        new Prop(Room.ByMoon),
        new Prop(Pictures.GirlInBed, at: (-40, -262), scale: 2.1f),
        Sleeper(Guests.Ball, -370, -335), Sleeper(Guests.Cake, -215, -340), Sleeper(Guests.Kite, -60, -335), Sleeper(Guests.Donut, 90, -340),
        new SceneObject("Cat", at: (290, -325), scale: 1.6f) { (Animals.Cat with { Does = Doing.Sleep }).View(flip: true) });

    static SceneObject Sleeper(Guest guest, float x, float y) => new("Sleeper", at: (x, y), scale: guest.Size * 0.85f) { new Prop(guest.Sleeps) };
}
