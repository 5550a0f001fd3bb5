/*
 * Meets IRoadmapService with an Initialize that does no work and returns an already completed
 * task.
 */
namespace Zorvel.Meta;

public sealed class RoadmapService : IRoadmapService
{
    public Task Initialize() => Task.CompletedTask;
}
