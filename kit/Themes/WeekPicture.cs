using System.Collections.Concurrent;

namespace Kelmo;

/// <summary>
/// The picture of a game that is offered in most weeks, with one of the week's own animals or things in it. Else the smallest, who
/// have only few other games, would find the same shelf in every week.
/// </summary>
/// <param name="favourite">Which one, from 0 on: another number for each game.</param>
public sealed class WeekPicture(int favourite, Func<Thing, Picture> draw)
{
    readonly ConcurrentDictionary<AppConstants.Theme, Picture> drawn = [];

    public Picture Now => drawn.GetOrAdd(AppController.SELECTED_WEEK, week => draw(ThemeBook.Of(week).Favourites[favourite]));
}
