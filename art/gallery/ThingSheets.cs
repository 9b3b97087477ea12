namespace Art.Gallery;

static class ThingSheets
{
    static readonly Sheet things = new("things")
    {
        { "Bush", pen => Things.Bush(pen, Olive) },
        { "Balloon", pen => Things.Balloon(pen, Coral) },
        { "Splash", Things.Splash },
    };
}
